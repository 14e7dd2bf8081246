/*
 * Keys the med pod's poses in HealingStructureAnimationFramesSO, where MedPodView looks them up.
 */
namespace Quenvell.Data;

public enum HealingStructureAnimationFrameTypeEnum
{
    None = 0,
    FullyClosed = 1,
    FullyOpened = 2,
    OpenCloseTransition = 3,
}
