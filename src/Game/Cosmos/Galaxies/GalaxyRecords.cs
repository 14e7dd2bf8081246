namespace Quenvell.Data;

public sealed class GalaxyData
{
    public string UID = "";

    public string ParentUID = "";

    public GalaxyTypeEnum GalaxyType;

    public Vector3 Position;

    /// <summary>Id of the first black hole, or null while there is none.</summary>
    public string? CenterUID;
}
