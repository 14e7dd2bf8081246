namespace Corvamere.Engine;

/// <summary>
/// Says how many ticks a frame holds. After a single long frame the game goes on about where it stood; where all of them take long it
/// keeps up with the clock, down to two pictures a second.
/// </summary>
public sealed class TickPacer
{
    private const int MostTicksAfterPause = 5;
    private const int MostTicks = 30;

    private double _owed;
    private double _usual;

    /// <summary>How much of the tick after the last one has passed already, from 0 to 1.</summary>
    public float Part { get; private set; } = 1;

    /// <param name="seconds">Since the frame before.</param>
    /// <param name="refreshRate">Pictures a second that the display shows, 0 if unknown.</param>
    public int Advance(double seconds, double refreshRate)
    {
        var passed = seconds * GameTime.TicksPerSecond;
        var most = Math.Clamp((int)(_usual * 2), MostTicksAfterPause, MostTicks);
        _owed += passed;
        _usual += (Math.Min(passed, MostTicks) - _usual) / 8;

        // A display of nearly 60 Hz shows one tick a frame: measured times jitter, what the eye sees must not.
        // The small difference is forgotten; a large one means that the display does not set the pace.
        if (Math.Abs(refreshRate / GameTime.TicksPerSecond - 1) <= 0.02 && _owed is > 0.25 and < 1.75)
        {
            _owed = (_owed - 1) * 0.97;
            Part = 1;
            return 1;
        }

        var ticks = Math.Max(0, (int)_owed);
        _owed -= ticks;
        Part = (float)Math.Clamp(_owed, 0, 1);
        return Math.Min(ticks, most);
    }
}
