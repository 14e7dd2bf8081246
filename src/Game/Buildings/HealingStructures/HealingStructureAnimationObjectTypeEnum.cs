/*
 * Numbers the moving parts of the med pod from 0, so that "none" has to be -1.
 */
namespace Quenvell.Data;

public enum HealingStructureAnimationObjectTypeEnum
{
    None = -1,
    LeftDoor = 0,
    RightDoor = 1,
    TopDoor = 2,
    ToolHead = 3,
}
