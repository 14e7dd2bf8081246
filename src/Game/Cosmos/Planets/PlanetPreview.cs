namespace Quenvell.Game;

/// <summary>What the player tries out on a free place. It is there to be seen, and in no record.</summary>
public sealed class PlanetPreview
{
    /// <summary>The place; empty while nothing is tried out.</summary>
    public string UID { get; private set; } = "";

    public StructureTypeEnum PlanetType { get; private set; }

    public float Radius { get; private set; }

    /// <summary>Index into the configuration of its type.</summary>
    public int Category { get; private set; }

    public void Show(string uid, StructureTypeEnum planetType, int category, float radius) =>
        (UID, PlanetType, Category, Radius) = (uid, planetType, category, radius);

    public void Clear() => UID = "";
}
