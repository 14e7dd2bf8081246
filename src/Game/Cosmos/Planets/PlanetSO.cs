namespace Quenvell.Data;

public sealed class PlanetSO : IConfigurationAsset
{
    /// <summary>Speed along the orbit, in world units per second.</summary>
    public float Speed { get; set; }

    /// <summary>Seconds of a production cycle.</summary>
    public int ProductionTime { get; set; }

    /// <summary>The sizes in which the planet can be built. The smallest is first.</summary>
    public List<PlanetElementData> PlanetElementData { get; set; } = [];

    /// <summary>Names of the layers, from the inside.</summary>
    public List<string> PlanetLayers { get; set; } = [];

    public PlanetGroupTypeEnum PlanetGroupType { get; set; }

    public string PlanetTitle { get; set; } = "";

    public string PlanetDescription { get; set; } = "";
}
