namespace Quenvell.Game;

/// <summary>What a camera animation needs to know besides its kind.</summary>
public class AdditionalCameraAnimatorData;

/// <summary>How far the camera must see.</summary>
public sealed class AdditionalPlayableAreaBoundaryZoomOutCameraData : AdditionalCameraAnimatorData
{
    public float PlayableRadius;
}
