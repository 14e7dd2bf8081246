namespace Quenvell.Data;

/// <summary>What one layer of a planet costs.</summary>
public sealed class PlanetBuildContainer
{
    /// <summary>To be delivered at once.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];
}
