namespace Quenvell.Data;

/// <summary>A kind of starburst region.</summary>
public sealed class StarburstRegionSO : IConfigurationAsset
{
    /// <summary>What a cycle uses up.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesRequired { get; set; } = [];

    /// <summary>What a cycle yields.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesProduction { get; set; } = [];

    /// <summary>The seconds of a cycle.</summary>
    public double ProductionTime { get; set; }
}
