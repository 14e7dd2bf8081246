namespace Quenvell.Game;

/// <summary>How the speed of a collected particle changes on its way.</summary>
public enum CollectAnimationSystemCurveTypeEnum
{
    SmoothEaseInOut = 0,
    QuadraticEaseIn = 1,
}
