namespace Quenvell.Data;

/// <summary>What the space layer looks like from above.</summary>
public sealed class SpaceSO : IConfigurationAsset
{
    /// <summary>The kinds of sector.</summary>
    public Dictionary<GalaxySectorTypeEnum, GalaxySectorSO> GalaxySectors { get; set; } = [];

    /// <summary>How near the player pays the site of a star.</summary>
    public float SiteRadius { get; set; }

    /// <summary>How near he can enter a solar system.</summary>
    public float SolarSystemRadius { get; set; }
}
