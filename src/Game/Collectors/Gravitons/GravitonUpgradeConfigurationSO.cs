namespace Quenvell.Data;

/// <summary>An upgrade of a graviton.</summary>
public sealed class GravitonUpgradeConfigurationSO : UpgradeLevelsSO;
