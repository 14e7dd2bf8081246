using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A black hole.</summary>
public sealed class BlackHoleData
{
    /// <summary>That of the star it was.</summary>
    public string UID = "";

    public string ParentUID = "";

    public StructureTypeEnum StructureType;

    public Vector3 WorldPosition;

    [Range((int)BlackHoleStateEnum.BlackHole, (int)BlackHoleStateEnum.CentralBlackHole)]
    public BlackHoleStateEnum BlackHoleState;

    /// <summary>Stars that have ended around it since its last upgrade.</summary>
    public int Progress;

    /// <summary>The player was given the cores that he lacked for its first growth.</summary>
    public bool HasGivenCores;
}
