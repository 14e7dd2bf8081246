namespace Corvamere.Engine;

/// <summary>A wall clock that only moves when it is told to, so that tests can skip hours.</summary>
public sealed class SteppedClock(DateTimeOffset start) : TimeProvider
{
    private DateTimeOffset _now = start;
    private long _passed;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => _now;

    /// <summary>Never goes back, even if the wall clock does.</summary>
    public override long GetTimestamp() => _passed;

    public void Advance(TimeSpan time)
    {
        _now += time;
        _passed += Math.Max(0, time.Ticks);
    }
}
