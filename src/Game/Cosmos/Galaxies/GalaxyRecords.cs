namespace Quenvell.Data;

/// <summary>A galaxy.</summary>
public sealed class GalaxyData
{
    public string UID = "";

    public string ParentUID = "";

    public GalaxyTypeEnum GalaxyType;

    public Vector3 Position;

    /// <summary>Its first black hole, once there is one.</summary>
    public string? CenterUID;
}
