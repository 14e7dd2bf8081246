namespace Corvamere.Engine;

/// <summary>The game's own time, counted in ticks. It stops while <see cref="Scale"/> is 0.</summary>
public sealed class GameTime
{
    public const int TicksPerSecond = 60;
    public const float TickSeconds = 1f / TicksPerSecond;

    private double _scaledTicks;

    /// <summary>Number of ticks since the start, including those during a pause.</summary>
    public long Tick { get; private set; }

    /// <summary>Speed of the game time: 1 is normal, 0 is a pause.</summary>
    public float Scale { get; set; } = 1;

    public bool IsPaused => Scale <= 0;

    /// <summary>Duration of this tick in game seconds.</summary>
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
