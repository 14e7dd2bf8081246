namespace Quenvell.Data;

/// <summary>What one of the goals after the last quest pays.</summary>
public sealed class LooseEndReward : IConfigurationAsset
{
    public int Experience { get; set; }

    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
