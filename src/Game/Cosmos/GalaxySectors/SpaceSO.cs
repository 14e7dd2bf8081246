namespace Quenvell.Data;

/// <summary>Places and distances in the view of a sector.</summary>
public sealed class SpaceSO : IConfigurationAsset
{
    public Dictionary<GalaxySectorTypeEnum, GalaxySectorSO> GalaxySectors { get; set; } = [];

    /// <summary>Greatest distance at which the player pays for a star site.</summary>
    public float SiteRadius { get; set; }

    /// <summary>Greatest distance from a star at which the player can enter its system.</summary>
    public float SolarSystemRadius { get; set; }
}
