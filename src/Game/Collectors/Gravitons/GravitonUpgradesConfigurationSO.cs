namespace Quenvell.Data;

/// <summary>What can be upgraded on a graviton.</summary>
public sealed class GravitonUpgradesConfigurationSO : IConfigurationAsset
{
    /// <summary>One table for each upgrade.</summary>
    public Dictionary<GravitonUpgradeTypeEnum, GravitonUpgradeConfigurationSO> Upgrades { get; set; } = [];
}
