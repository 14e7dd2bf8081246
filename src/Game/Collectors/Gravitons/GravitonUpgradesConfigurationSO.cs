namespace Quenvell.Data;

public sealed class GravitonUpgradesConfigurationSO : IConfigurationAsset
{
    public Dictionary<GravitonUpgradeTypeEnum, GravitonUpgradeConfigurationSO> Upgrades { get; set; } = [];
}
