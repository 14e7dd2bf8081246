namespace Quenvell.Data;

public sealed class StarburstRegionData
{
    public string UID = "";

    public string ParentUID = "";

    /// <summary>None until the player has chosen.</summary>
    public StructureTypeEnum StructureType;

    public Vector3 WorldPosition;

    public StarburstRegionStateEnum StarburstRegionState;

    /// <summary>None until the player has chosen.</summary>
    public StructureTypeEnum StarType;

    /// <summary>Index of the region's area in its sector.</summary>
    public int Area;

    /// <summary>Whether the black hole is fully grown, so that the region produces.</summary>
    internal bool IsFinished => StarburstRegionState >= StarburstRegionStateEnum.Small;
}
