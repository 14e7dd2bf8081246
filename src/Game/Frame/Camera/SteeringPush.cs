namespace Quenvell.Game;

/// <summary>
/// Speed of steering in one direction. It starts slowly and grows, so that short pushes are precise and long ones fast, also with the fastest suit. Turning
/// back starts again.
/// </summary>
internal sealed class SteeringPush
{
    private const float SecondsToDouble = 0.45f;

    private Vector3 _direction;
    private float _seconds;

    /// <summary>Where the player began to steer.</summary>
    public Vector3 Start { get; private set; }

    public void Begin(Vector3 place) => (Start, _seconds) = (place, 0);

    public void GoOn(Vector3 direction, float seconds)
    {
        if (Vector3.Dot(direction, _direction) <= 0) _seconds = 0;
        _direction = direction;
        _seconds += seconds;
    }

    /// <summary>Returns the current speed, which doubles again and again until it is the full one.</summary>
    public float PaceOf(float gentle, float full) => Math.Min(full, gentle * MathF.Pow(2, _seconds / SecondsToDouble));
}
