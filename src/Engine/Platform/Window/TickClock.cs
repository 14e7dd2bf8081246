namespace Corvamere.Engine;

/// <summary>A wall clock that stands still during a tick. For the game, the machine can therefore sleep only between two ticks.</summary>
internal sealed class TickClock : TimeProvider
{
    private long _now = System.GetUtcNow().Ticks;

    public override DateTimeOffset GetUtcNow() => new(Volatile.Read(ref _now), TimeSpan.Zero);

    public void MoveTo(DateTimeOffset now) => Volatile.Write(ref _now, now.UtcTicks);
}
