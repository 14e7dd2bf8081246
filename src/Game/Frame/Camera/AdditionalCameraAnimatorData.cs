namespace Quenvell.Game;

/// <summary>Base class for data that only one kind of camera animation needs.</summary>
public class AdditionalCameraAnimatorData;

/// <summary>The radius that the camera must show.</summary>
public sealed class AdditionalPlayableAreaBoundaryZoomOutCameraData : AdditionalCameraAnimatorData
{
    public float PlayableRadius;
}
