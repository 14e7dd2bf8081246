namespace Quenvell.Game;

/// <summary>
/// How the player pushes in one direction. It begins gently and gathers pace, so that a short push is exact and a long one fast. Turning back
/// begins a new one.
/// </summary>
internal sealed class SteeringPush
{
    /// <summary>The first pace, as a share of the camera's distance in a second: who only taps a key moves a little.</summary>
    private const float GentlePace = 0.25f;

    private Vector3 _direction;
    private float _seconds;

    /// <summary>Where he began to steer.</summary>
    public Vector3 Start { get; private set; }

    public void Begin(Vector3 place) => (Start, _seconds) = (place, 0);

    public void GoOn(Vector3 direction, float seconds)
    {
        if (Vector3.Dot(direction, _direction) <= 0) _seconds = 0;
        _direction = direction;
        _seconds += seconds;
    }

    /// <param name="full">The pace that it gathers.</param>
    /// <param name="distance">Of the camera.</param>
    /// <param name="secondsToFull">Until then.</param>
    public float PaceOf(float full, float distance, float secondsToFull)
    {
        var share = Math.Min(1, _seconds / secondsToFull);
        return float.Lerp(Math.Min(full, GentlePace * distance), full, share * share);
    }
}
