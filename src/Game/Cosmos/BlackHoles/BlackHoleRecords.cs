using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

public sealed class BlackHoleData
{
    /// <summary>Same id as the star that became this black hole.</summary>
    public string UID = "";

    public string ParentUID = "";

    public StructureTypeEnum StructureType;

    public Vector3 WorldPosition;

    [Range((int)BlackHoleStateEnum.BlackHole, (int)BlackHoleStateEnum.CentralBlackHole)]
    public BlackHoleStateEnum BlackHoleState;

    /// <summary>Number of stars that have ended around the black hole since its last growth.</summary>
    public int Progress;
}
