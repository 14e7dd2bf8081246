namespace Quenvell.Data;

/// <summary>What can be upgraded on gluon fields.</summary>
public sealed class MagneticFieldsUpgradesConfiguration : IConfigurationAsset
{
    /// <summary>One table for each upgrade.</summary>
    public Dictionary<MagneticFieldsUpgradeTypeEnum, MagneticFieldsUpgradeConfiguration> Upgrades { get; set; } = [];
}

/// <summary>An upgrade of gluon fields.</summary>
public sealed class MagneticFieldsUpgradeConfiguration : UpgradeLevelsSO;
