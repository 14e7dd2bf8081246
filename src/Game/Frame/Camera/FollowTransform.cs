namespace Quenvell.Game;

/// <summary>Stays with another object, a little behind it in time.</summary>
public sealed class FollowTransform : SceneComponent
{
    [Content] private readonly SceneObject _target = null!;

    private GameTime _time = null!;

    public bool FollowPosition { get; set; } = true;

    /// <summary>Seconds; within a tick or less it is always at the target.</summary>
    public float PositionSmoothing { get; set; } = 0.1f;

    public bool FollowRotation { get; set; } = true;

    public float RotationSmoothing { get; set; } = 0.1f;

    public void Init(GameTime time) => _time = time;

    protected override void Updated()
    {
        if (FollowPosition) Object.WorldPosition = Vector3.Lerp(Object.WorldPosition, _target.WorldPosition, Share(PositionSmoothing));
        if (FollowRotation) Object.Rotation = Quaternion.Lerp(Object.Rotation, _target.WorldPose.Rotation, Share(RotationSmoothing));
    }

    private float Share(float smoothing) => smoothing > 0 ? Math.Min(1, _time.Delta / smoothing) : 1;
}
