namespace Quenvell.Data;

public sealed class GravitonUpgradeConfigurationSO : UpgradeLevelsSO;
