namespace Quenvell.Data;

/// <summary>What can be upgraded on gravity fields.</summary>
public sealed class GravityFieldsUpgradesConfiguration : IConfigurationAsset
{
    /// <summary>One table for each upgrade.</summary>
    public Dictionary<GravityFieldsUpgradeTypeEnum, GravityFieldsUpgradeConfiguration> Upgrades { get; set; } = [];
}

/// <summary>An upgrade of gravity fields.</summary>
public sealed class GravityFieldsUpgradeConfiguration : UpgradeLevelsSO;
