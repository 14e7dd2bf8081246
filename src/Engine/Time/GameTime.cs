namespace Corvamere.Engine;

/// <summary>The game's own time, counted in ticks. It stands still while <see cref="Scale"/> is 0.</summary>
public sealed class GameTime
{
    public const int TicksPerSecond = 60;
    public const float TickSeconds = 1f / TicksPerSecond;

    private double _scaledTicks;

    /// <summary>Ticks since the start, paused ones included.</summary>
    public long Tick { get; private set; }

    /// <summary>How fast game time runs: 1 is normal, 0 is a pause.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Game seconds that this tick takes.</summary>
    public float Delta => TickSeconds * Scale;

    /// <summary>Game seconds since the start.</summary>
    public double Elapsed => _scaledTicks / TicksPerSecond;

    internal double ScaledTicks => _scaledTicks;

    public void Advance()
    {
        Tick++;
        _scaledTicks += Scale;
    }
}
