namespace Quenvell.Data;

/// <summary>What the upgrades of a black hole cost and bring.</summary>
public sealed class BlackHoleUpgradeSO : IConfigurationAsset
{
    /// <summary>What the first upgrade costs.</summary>
    public Dictionary<ResourceTypeEnum, double> ResourcesFirstBlackHole { get; set; } = [];

    /// <summary>What the first upgrade brings.</summary>
    public Dictionary<ResourceTypeEnum, double> ResourcesRewardFirstBlackHole { get; set; } = [];

    /// <summary>What the second upgrade costs.</summary>
    public Dictionary<ResourceTypeEnum, double> ResourcesSecondBlackHole { get; set; } = [];

    /// <summary>What the second upgrade brings besides its starburst region.</summary>
    public Dictionary<ResourceTypeEnum, double> ResourcesRewardSecondBlackHole { get; set; } = [];
}
