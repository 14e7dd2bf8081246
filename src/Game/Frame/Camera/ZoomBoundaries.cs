namespace Quenvell.Data;

public sealed class ZoomBoundaries
{
    /// <summary>Distance of the camera after a change of state.</summary>
    public float DefaultZoomValue { get; set; }
}
