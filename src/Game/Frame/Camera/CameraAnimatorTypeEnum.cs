namespace Quenvell.Game;

/// <summary>Camera moves that are played as an animation.</summary>
public enum CameraAnimatorTypeEnum
{
    None = 0,
    PlayableAreaBoundaryZoomOut = 1,
}
