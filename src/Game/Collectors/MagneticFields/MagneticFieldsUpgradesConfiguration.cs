namespace Quenvell.Data;

public sealed class MagneticFieldsUpgradesConfiguration : IConfigurationAsset
{
    public Dictionary<MagneticFieldsUpgradeTypeEnum, MagneticFieldsUpgradeConfiguration> Upgrades { get; set; } = [];
}

public sealed class MagneticFieldsUpgradeConfiguration : UpgradeLevelsSO;
