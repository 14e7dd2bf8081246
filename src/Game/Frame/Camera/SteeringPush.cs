namespace Quenvell.Game;

/// <summary>
/// Speed of steering in one direction. It starts slowly and grows, so that short pushes are precise and long ones fast. Turning back starts again.
/// </summary>
internal sealed class SteeringPush
{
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

    /// <summary>Returns the current speed. It grows from the gentle to the full speed within the given seconds.</summary>
    public float PaceOf(float gentle, float full, float secondsToFull)
    {
        var share = Math.Min(1, _seconds / secondsToFull);
        return float.Lerp(Math.Min(full, gentle), full, share * share);
    }
}
