namespace Quenvell.Data;

/// <summary>Distances of the camera.</summary>
public sealed class ZoomBoundaries
{
    /// <summary>The smallest distance that the player can choose.</summary>
    public float MaxZoomIn { get; set; }

    /// <summary>The largest distance that the player can choose.</summary>
    public float MaxZoomOut { get; set; }

    /// <summary>Distance after a change of state.</summary>
    public float DefaultZoomValue { get; set; }
}
