namespace Quenvell.Data;

/// <summary>A starburst region.</summary>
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

    /// <summary>The part of the sector that it opens.</summary>
    public int Area;

    /// <summary>Its black hole has grown, and it produces.</summary>
    internal bool IsFinished => StarburstRegionState >= StarburstRegionStateEnum.Small;
}
