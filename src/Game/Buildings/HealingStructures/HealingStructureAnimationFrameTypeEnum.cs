namespace Quenvell.Game;

/// <summary>The poses of a healing structure as designers set them.</summary>
public enum HealingStructureAnimationFrameTypeEnum
{
    None = 0,
    FullyClosed = 1,
    FullyOpened = 2,
    OpenCloseTransition = 3,
}
