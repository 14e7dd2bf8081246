using System.Diagnostics;

namespace Corvamere.Engine;

/// <summary>Measures how long frames and ticks take, as averages over half a second.</summary>
public sealed class PaceMeter
{
    private const double Look = 500;

    private long _start = Stopwatch.GetTimestamp();
    private double _ticking;
    private int _ticks;
    private int _pictures;

    /// <summary>Milliseconds from one frame to the next.</summary>
    public double PictureTime { get; private set; }

    /// <summary>Milliseconds that the game needs for a tick.</summary>
    public double TickTime { get; private set; }

    /// <summary>Milliseconds of the last tick alone.</summary>
    public double LastTickTime { get; private set; }

    public void Measure(Action tick)
    {
        var start = Stopwatch.GetTimestamp();
        tick();
        LastTickTime = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        _ticking += LastTickTime;
        _ticks++;
    }

    public void NotePicture()
    {
        _pictures++;
        var passed = Stopwatch.GetElapsedTime(_start).TotalMilliseconds;
        if (passed < Look) return;
        PictureTime = passed / _pictures;
        TickTime = _ticking / Math.Max(1, _ticks);
        _start = Stopwatch.GetTimestamp();
        _ticking = 0;
        _ticks = 0;
        _pictures = 0;
    }
}
