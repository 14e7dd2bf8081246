namespace Quenvell.Game;

/// <summary>A wave of light over the ground that starts where the world has changed. Particles jump as the wave passes, and hidden objects appear.</summary>
public sealed class GroundWave(WavePainter waves)
{
    private const float Radius = 260;
    private const float Seconds = 2.8f;
    private const float SecondsBetween = 0.2f;
    private const float HalfWidth = 11;

    private static readonly Vector3 Gold = new(1.7f, 0.95f, 0.25f), Violet = new(0.8f, 0.3f, 1.5f);

    private Vector3 _middle;
    private double _start = double.NegativeInfinity;
    private bool _reveals;

    /// <summary>Hides the affected objects until the next wave reveals them.</summary>
    public void HideUntilNext() => _start = double.PositiveInfinity;

    public void Begin(Vector3 middle, double time) => (_middle, _start, _reveals) = (middle.Flat(), time, double.IsPositiveInfinity(_start));

    public void Draw(Frame frame)
    {
        if (IsOverAt(frame.Time)) return;
        var part = (float)(frame.Time - _start) / Seconds;
        waves.Draw(frame, _middle + new Vector3(0, 0.3f, 0), Radius, Gold, 1.1f, part);
        waves.Draw(frame, _middle + new Vector3(0, 0.3f, 0), Radius, Violet, 0.6f, part - SecondsBetween / Seconds);
    }

    /// <summary>How strongly the wave lifts things at a place, from 0 to 1.</summary>
    public float LiftAt(Vector3 place, double time)
    {
        if (time < _start || IsOverAt(time)) return 0;
        var left = Math.Max(0, 1 - (float)(time - _start) / Seconds);
        var behind = (Radius * (1 - left * left) - Vector3.Distance(place.Flat(), _middle)) / HalfWidth;
        return left * MathF.Exp(-behind * behind);
    }

    /// <summary>Seconds since the wave has revealed a place, or negative before that. Infinite if nothing there was hidden.</summary>
    public double SecondsSinceRevealed(Vector3 place, double time)
    {
        if (!_reveals && !double.IsPositiveInfinity(_start)) return double.PositiveInfinity;
        var way = Math.Min(1, Vector3.Distance(place.Flat(), _middle) / Radius);
        return time - _start - Seconds * (1 - MathF.Sqrt(1 - way));
    }

    private bool IsOverAt(double time) => time - _start >= Seconds + SecondsBetween;
}
