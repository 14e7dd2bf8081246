namespace Quenvell.Game;

/// <summary>How a reward box moves: it levitates and spins for a while, then it flies up, and spins ever faster. Lengths are half widths of the box.</summary>
public static class RotateAnim
{
    public const float FlyAfterSeconds = 5;

    private const float Amplitude = 0.5f;
    private const float Frequency = 1;

    /// <summary>Degrees a second.</summary>
    private const float RotationSpeed = 50;

    /// <summary>Degrees that each tick of the flight adds for each second of it.</summary>
    private const float SpeedOverLifegain = 0.01f;

    private const float FlySpeed = 5;
    private const float FlySpeedAcc = 2;

    /// <summary>How high over its place it is, and how far it has turned, in radians, so long after it has come.</summary>
    public static (float Height, float Turn) At(float seconds)
    {
        var flown = Math.Max(0, seconds - FlyAfterSeconds);
        var gaining = Math.Min(flown, FlySpeed / FlySpeedAcc);
        var height = Amplitude * MathF.Sin(Math.Min(seconds, FlyAfterSeconds) * Frequency) + FlySpeedAcc / 2 * gaining * gaining + FlySpeed * (flown - gaining);
        var degrees = RotationSpeed * seconds + SpeedOverLifegain / GameTime.TickSeconds * flown * flown / 2;
        return (height, degrees * MathF.PI / 180);
    }
}
