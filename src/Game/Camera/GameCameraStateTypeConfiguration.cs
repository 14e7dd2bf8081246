namespace Quenvell.Data;

/// <summary>A state of the game camera.</summary>
public sealed class GameCameraStateTypeConfiguration
{
    /// <summary>Which state it is.</summary>
    public GameCameraStateTypeEnum ActiveStateType { get; set; }

    /// <summary>How near and how far the camera goes.</summary>
    public ZoomBoundaries ZoomBoundaries { get; set; } = new();

    /// <summary>Of the joystick.</summary>
    public float FingerSwipeSpeed { get; set; } = 200;

    /// <summary>Of the wheel.</summary>
    public float MouseZoomSpeed { get; set; } = 25;

    /// <summary>Of a pinch.</summary>
    public float FingerZoomSpeed { get; set; } = 1;
}
