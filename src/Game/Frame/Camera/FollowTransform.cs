namespace Quenvell.Game;

/// <summary>Follows another object with a short delay.</summary>
public sealed class FollowTransform : SceneComponent
{
    [Content] private readonly SceneObject _target = null!;

    [Service] private readonly GameTime _time = null!;

    public bool FollowPosition { get; set; } = true;

    /// <summary>Delay in seconds. At 0 the object is always at its target.</summary>
    public float PositionSmoothing { get; set; } = 0.1f;

    public bool FollowRotation { get; set; } = true;

    public float RotationSmoothing { get; set; } = 0.1f;

    protected override void Updated()
    {
        if (FollowPosition) Object.WorldPosition = Vector3.Lerp(Object.WorldPosition, _target.WorldPosition, Share(PositionSmoothing));
        if (FollowRotation) Object.Rotation = Quaternion.Lerp(Object.Rotation, _target.WorldPose.Rotation, Share(RotationSmoothing));
    }

    private float Share(float smoothing) => smoothing > 0 ? Math.Min(1, _time.Delta / smoothing) : 1;
}
