namespace Quenvell.Data;

public sealed class GameCameraStateTypeConfiguration
{
    public GameCameraStateTypeEnum ActiveStateType { get; set; }

    public ZoomBoundaries ZoomBoundaries { get; set; } = new();

    /// <summary>Change of the camera's distance for one notch of the mouse wheel.</summary>
    public float MouseZoomSpeed { get; set; } = 25;

    /// <summary>Speed of steering. The value 1 means 160 units per second at the first level of the flying speed upgrade.</summary>
    public float FingerSwipeSpeed { get; set; } = 0.5f;

    /// <summary>Angle in degrees at which the camera looks down.</summary>
    public float Pitch { get; set; } = 52;

    /// <summary>Vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 25;
}
