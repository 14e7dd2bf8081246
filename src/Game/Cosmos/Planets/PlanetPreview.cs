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

    public void Show(string uid, StructureTypeEnum planetType, int category, float radius) =>
        (UID, PlanetType, Category, Radius) = (uid, planetType, category, radius);

    public void Clear() => UID = "";
}
