namespace Quenvell.Data;

public sealed class StarburstRegionSO : IConfigurationAsset
{
    /// <summary>What each production cycle uses up.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesRequired { get; set; } = [];

    /// <summary>What each production cycle yields.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesProduction { get; set; } = [];

    /// <summary>Seconds of a production cycle.</summary>
    public double ProductionTime { get; set; }
}
