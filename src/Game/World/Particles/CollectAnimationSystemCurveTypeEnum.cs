namespace Quenvell.Game;

/// <summary>How a collected particle speeds up on its way.</summary>
public enum CollectAnimationSystemCurveTypeEnum
{
    SmoothEaseInOut = 0,
    QuadraticEaseIn = 1,
}
