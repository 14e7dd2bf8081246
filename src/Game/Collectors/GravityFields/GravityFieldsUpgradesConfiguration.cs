/*
 * Holds the level data of gravity field upgrades by kind, as GravityFieldsManager reads it.
 */
namespace Quenvell.Data;

public sealed class GravityFieldsUpgradesConfiguration : IConfigurationAsset
{
    public Dictionary<GravityFieldsUpgradeTypeEnum, GravityFieldsUpgradeConfiguration> Upgrades { get; set; } = [];
}

public sealed class GravityFieldsUpgradeConfiguration : UpgradeLevelsSO;
