namespace Quenvell.Game;

/// <summary>The moving parts of a healing structure.</summary>
public enum HealingStructureAnimationObjectTypeEnum
{
    None = -1,
    LeftDoor = 0,
    RightDoor = 1,
    TopDoor = 2,
    ToolHead = 3,
}
