namespace Quenvell.Data;

/// <summary>A solar system.</summary>
public sealed class SolarSystemData
{
    /// <summary>That of its star.</summary>
    public string UID = "";

    public string ParentUID = "";

    public string? BlackHoleUID;

    public SolarSystemTypeEnum Type;

    public Vector3 Position;
}
