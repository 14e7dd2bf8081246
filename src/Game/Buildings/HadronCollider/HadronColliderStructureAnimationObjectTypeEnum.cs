namespace Quenvell.Data;

/// <summary>The moving parts of the collider.</summary>
public enum HadronColliderStructureAnimationObjectTypeEnum
{
    None = 0,
    CoilAnchor = 1,
    CoilChild = 2,
    Nozzle = 3,
    NozzleBarrel = 4,
    Beam = 5,
}
