namespace Quenvell.Game;

/// <summary>How an animation of a world object eases.</summary>
public enum EcsAnimationTypeEnum
{
    Linear = 0,
    Smooth = 1,
}
