namespace Quenvell.Data;

/// <summary>How near and how far a camera goes.</summary>
public sealed class ZoomBoundaries
{
    /// <summary>The smallest distance.</summary>
    public float MaxZoomIn { get; set; }

    /// <summary>The largest distance.</summary>
    public float MaxZoomOut { get; set; }

    /// <summary>Where a change of state puts the camera.</summary>
    public float DefaultZoomValue { get; set; }
}
