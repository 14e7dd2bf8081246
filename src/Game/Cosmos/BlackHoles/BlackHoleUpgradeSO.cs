namespace Quenvell.Data;

/// <summary>Prices and rewards for the growth of a black hole.</summary>
public sealed class BlackHoleUpgradeSO : IConfigurationAsset
{
    public Dictionary<ResourceTypeEnum, double> ResourcesFirstBlackHole { get; set; } = [];

    public Dictionary<ResourceTypeEnum, double> ResourcesRewardFirstBlackHole { get; set; } = [];

    public Dictionary<ResourceTypeEnum, double> ResourcesSecondBlackHole { get; set; } = [];
}
