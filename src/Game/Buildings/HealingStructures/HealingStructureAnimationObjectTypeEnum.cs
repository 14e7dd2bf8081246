namespace Quenvell.Data;

/// <summary>The parts of the med pod that move.</summary>
public enum HealingStructureAnimationObjectTypeEnum
{
    None = -1,
    LeftDoor = 0,
    RightDoor = 1,
    TopDoor = 2,
    ToolHead = 3,
}
