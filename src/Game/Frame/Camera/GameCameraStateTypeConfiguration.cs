namespace Quenvell.Data;

/// <summary>A state of the game camera.</summary>
public sealed class GameCameraStateTypeConfiguration
{
    /// <summary>Which state it is.</summary>
    public GameCameraStateTypeEnum ActiveStateType { get; set; }

    /// <summary>How near and how far the camera goes.</summary>
    public ZoomBoundaries ZoomBoundaries { get; set; } = new();

    /// <summary>How fast the joystick moves the view: at 1 and with the first level of flying speed, 160 units a second.</summary>
    public float FingerSwipeSpeed { get; set; } = 0.5f;

    /// <summary>So long the player pushes until he flies as fast as he can.</summary>
    public float SecondsToFullSpeed { get; set; } = 0.4f;

    /// <summary>Degrees that the camera looks down.</summary>
    public float Pitch { get; set; } = 52;

    /// <summary>Degrees from the lower to the upper edge of the picture.</summary>
    public float FieldOfView { get; set; } = 25;
}
