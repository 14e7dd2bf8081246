namespace Corvamere.Engine;

/// <summary>
/// Lowers the quality step by step on a machine that is too slow, and raises it again if the machine is fast enough. If a higher quality turns out to be too
/// slow, the next attempt comes much later.
/// </summary>
public sealed class QualityGuard(RenderQuality best)
{
    private const double TooSlow = 25;
    private const double Fluent = 50;

    /// <summary>A machine that draws this share of the frames that the display can show is always fast enough.</summary>
    private const double NearlyAll = 0.95;

    private const double SecondsOfOneLook = 2;
    private const int LooksToLower = 2;
    private const int LooksToRaise = 8;
    private const int LongestPatience = 300;

    private readonly RenderQuality _best = best;
    private int _patience = LooksToRaise;
    private int _slow;
    private int _fluent;
    private int _sinceRaise = int.MaxValue;
    private double _seconds;
    private int _pictures;

    public RenderQuality Quality { get; private set; } = best;

    /// <param name="seconds">Seconds since the previous frame.</param>
    /// <param name="refreshRate">Refresh rate of the display in Hz, or 0 if unknown.</param>
    public void Note(double seconds, double refreshRate)
    {
        _pictures++;
        if ((_seconds += seconds) < SecondsOfOneLook) return;
        Look(_pictures / _seconds, refreshRate > 0 ? NearlyAll * refreshRate : double.PositiveInfinity);
        _seconds = 0;
        _pictures = 0;
    }

    private void Look(double rate, double enough)
    {
        if (_sinceRaise < int.MaxValue) _sinceRaise++;
        _slow = rate < Math.Min(TooSlow, enough) ? _slow + 1 : 0;
        _fluent = rate >= Math.Min(Fluent, enough) ? _fluent + 1 : 0;
        if (_slow >= LooksToLower && Quality > RenderQuality.Low)
        {
            if (_sinceRaise <= LooksToRaise) _patience = Math.Min(_patience * 4, LongestPatience);
            Change(-1);
        }
        else if (_fluent >= _patience && Quality < _best)
        {
            _sinceRaise = 0;
            Change(1);
        }
    }

    private void Change(int step)
    {
        Quality += step;
        _slow = _fluent = 0;
    }
}
