namespace Quenvell.Data;

/// <summary>A planet type.</summary>
public sealed class PlanetSO : IConfigurationAsset
{
    /// <summary>Along its orbit, in world units a second.</summary>
    public float Speed { get; set; }

    /// <summary>The seconds of a cycle.</summary>
    public int ProductionTime { get; set; }

    /// <summary>Its categories.</summary>
    public List<PlanetElementData> PlanetElementData { get; set; } = [];

    /// <summary>The names of its layers, from the inside.</summary>
    public List<string> PlanetLayers { get; set; } = [];

    /// <summary>The group it belongs to.</summary>
    public PlanetGroupTypeEnum PlanetGroupType { get; set; }

    /// <summary>What the player reads first.</summary>
    public string PlanetTitle { get; set; } = "";

    /// <summary>What the player reads then.</summary>
    public string PlanetDescription { get; set; } = "";
}
