namespace Quenvell.Data;

/// <summary>Places and distances in the view of a sector.</summary>
public sealed class SpaceSO : IConfigurationAsset
{
    public Dictionary<GalaxySectorTypeEnum, GalaxySectorSO> GalaxySectors { get; set; } = [];

    /// <summary>Greatest distance at which the player pays for a star site.</summary>
    public float SiteRadius { get; set; }

    /// <summary>Distance from a star within which the player can always enter its system. The orbits of planets extend it.</summary>
    public float SolarSystemRadius { get; set; }
}
