namespace Quenvell.Data;

/// <summary>A size in which planets of a type can be built.</summary>
public sealed class PlanetElementData
{
    public string CategoryName { get; set; } = "";

    public float Radius { get; set; }

    /// <summary>Seconds until the planet is built.</summary>
    public int BuildTime { get; set; }

    /// <summary>The layers, from the inside.</summary>
    public List<PlanetBuildContainer> ListResourcesBuild { get; set; } = [];

    /// <summary>The price of each layer. The player pays for one of them, but must own the price of each.</summary>
    public List<Dictionary<ResourceTypeEnum, int>> Layers => ListResourcesBuild.ConvertAll(static layer => layer.Resources);

    /// <summary>What each production cycle uses up.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesRequired { get; set; } = [];

    /// <summary>What each production cycle yields.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesProduction { get; set; } = [];
}
