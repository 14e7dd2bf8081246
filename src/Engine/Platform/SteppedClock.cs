namespace Corvamere.Engine;

/// <summary>A wall clock that moves only when told to, so that hours can pass in no time.</summary>
public sealed class SteppedClock(DateTimeOffset start) : TimeProvider
{
    private DateTimeOffset _now = start;
    private long _passed;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => _now;

    /// <summary>Never runs back, whatever is done to the wall clock.</summary>
    public override long GetTimestamp() => _passed;

    public void Advance(TimeSpan time)
    {
        _now += time;
        _passed += Math.Max(0, time.Ticks);
    }
}
