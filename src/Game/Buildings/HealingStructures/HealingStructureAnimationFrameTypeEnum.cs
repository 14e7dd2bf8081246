namespace Quenvell.Data;

/// <summary>The poses of the med pod.</summary>
public enum HealingStructureAnimationFrameTypeEnum
{
    None = 0,
    FullyClosed = 1,
    FullyOpened = 2,
    OpenCloseTransition = 3,
}
