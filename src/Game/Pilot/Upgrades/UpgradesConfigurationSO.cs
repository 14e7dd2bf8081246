/*
 * Maps upgrades to their level tables, where UpgradesManager.Levels throws for a missing key.
 */
namespace Quenvell.Data;

public sealed class UpgradesConfigurationSO : IConfigurationAsset
{
    public Dictionary<UpgradeTypeEnum, UpgradeConfigurationSO> Upgrades { get; set; } = [];
}
