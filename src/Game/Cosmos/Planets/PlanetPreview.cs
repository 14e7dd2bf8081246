namespace Quenvell.Game;

/// <summary>The planet that the player is designing. It is only drawn, and never saved.</summary>
public sealed class PlanetPreview
{
    /// <summary>Id of the free orbit, or empty while the player designs no planet.</summary>
    public string UID { get; private set; } = "";

    public StructureTypeEnum PlanetType { get; private set; }

    public float Radius { get; private set; }

    /// <summary>Index into <see cref="PlanetSO.PlanetElementData"/>.</summary>
    public int Category { get; private set; }

    /// <inheritdoc cref="PlanetData.Layer"/>
    public int Layer { get; private set; }

    /// <inheritdoc cref="DrawnPlanet.Turned"/>
    public float Turned { get; set; }

    public void Show(string uid, StructureTypeEnum planetType, int category, float radius, int layer) =>
        (UID, PlanetType, Category, Radius, Layer) = (uid, planetType, category, radius, layer);

    public void Clear() => UID = "";
}
