/*
 * Tells kinds of camera animation apart; None is the default value.
 */
namespace Quenvell.Game;

public enum CameraAnimatorTypeEnum
{
    None = 0,
    PlayableAreaBoundaryZoomOut = 1,
}
