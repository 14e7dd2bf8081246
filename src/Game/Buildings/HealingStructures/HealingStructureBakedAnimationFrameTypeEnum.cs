/*
 * Tells the med pod how to move: MedPodView opens it for FullyOpened and CloseToOpenTransition,
 * and closes it for other values.
 */
namespace Quenvell.Game;

public enum HealingStructureBakedAnimationFrameTypeEnum
{
    None = 0,
    FullyOpened = 1,
    FullyClosed = 2,
    CloseToOpenTransition = 3,
    OpenToCloseTransition = 4,
}
