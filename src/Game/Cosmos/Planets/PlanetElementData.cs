namespace Quenvell.Data;

/// <summary>A category of a planet type.</summary>
public sealed class PlanetElementData
{
    /// <summary>What the player reads.</summary>
    public string CategoryName { get; set; } = "";

    /// <summary>In world units.</summary>
    public float Radius { get; set; }

    /// <summary>In seconds.</summary>
    public int BuildTime { get; set; }

    /// <summary>What building costs, by layer of the planet.</summary>
    public List<PlanetBuildContainer> ListResourcesBuild { get; set; } = [];

    /// <summary>What a cycle uses up.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesRequired { get; set; } = [];

    /// <summary>What a cycle yields.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesProduction { get; set; } = [];
}
