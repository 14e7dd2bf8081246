namespace Quenvell.Data;

public sealed class GameCameraStateTypeConfiguration
{
    public GameCameraStateTypeEnum ActiveStateType { get; set; }

    public ZoomBoundaries ZoomBoundaries { get; set; } = new();

    /// <summary>Speed of steering. The value 1 means 160 units per second at the first level of the flying speed upgrade.</summary>
    public float FingerSwipeSpeed { get; set; } = 0.5f;

    /// <summary>Speed at the start of steering, as a share of the camera's distance per second.</summary>
    public float GentlePace { get; set; } = 0.25f;

    /// <summary>Seconds of steering until the pilot flies at full speed.</summary>
    public float SecondsToFullSpeed { get; set; } = 0.4f;

    /// <summary>Angle in degrees at which the camera looks down.</summary>
    public float Pitch { get; set; } = 52;

    /// <summary>Vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 25;
}
