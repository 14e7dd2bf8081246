namespace Quenvell.Data;

/// <summary>An upgrade of the pilot.</summary>
public sealed class UpgradeConfigurationSO : UpgradeLevelsSO;
