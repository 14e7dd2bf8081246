namespace Corvamere.Engine;

/// <summary>
/// Decides how many ticks run in a frame. After a single long frame, the game continues about where it was. If all frames are slow, the game keeps up with the
/// clock, down to two frames per second.
/// </summary>
public sealed class TickPacer
{
    private const int MostTicksAfterPause = 5;
    private const int MostTicks = 30;

    private double _owed;
    private double _usual;

    /// <summary>How much of the tick after the last one has already passed, from 0 to 1.</summary>
    public float Part { get; private set; } = 1;

    /// <param name="seconds">Seconds since the previous frame.</param>
    /// <param name="refreshRate">Refresh rate of the display in Hz, or 0 if unknown.</param>
    public int Advance(double seconds, double refreshRate)
    {
        var passed = seconds * GameTime.TicksPerSecond;
        var most = Math.Clamp((int)(_usual * 2), MostTicksAfterPause, MostTicks);
        _owed += passed;
        _usual += (Math.Min(passed, MostTicks) - _usual) / 8;

        // On a display of about 60 Hz, each frame shows exactly one tick, because measured times vary and would make the movement uneven. A small difference is
        // ignored; a large one means that the display doesn't set the pace.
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
