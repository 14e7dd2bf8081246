namespace Quenvell.Data;

/// <summary>How far a camera is from what it looks at.</summary>
public sealed class ZoomBoundaries
{
    /// <summary>Where a change of state puts the camera.</summary>
    public float DefaultZoomValue { get; set; }
}
