namespace Quenvell.Data;

/// <summary>The player's upgrades.</summary>
public sealed class UpgradesConfigurationSO : IConfigurationAsset
{
    /// <summary>Every upgrade that has levels.</summary>
    public Dictionary<UpgradeTypeEnum, UpgradeConfigurationSO> Upgrades { get; set; } = [];
}
