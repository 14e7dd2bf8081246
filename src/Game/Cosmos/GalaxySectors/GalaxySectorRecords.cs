namespace Quenvell.Data;

/// <summary>A sector of a galaxy.</summary>
public sealed class GalaxySectorData
{
    public string UID = "";

    public string ParentUID = "";

    public GalaxySectorTypeEnum GalaxySectorType;

    public Vector3 Position;

    public bool IsFirstStarburstRegionBuilt;
}
