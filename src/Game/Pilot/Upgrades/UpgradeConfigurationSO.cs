namespace Quenvell.Data;

/// <summary>An upgrade of the player.</summary>
public sealed class UpgradeConfigurationSO : UpgradeLevelsSO;
