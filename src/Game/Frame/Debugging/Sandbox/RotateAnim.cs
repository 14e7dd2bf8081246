namespace Quenvell.Game;

/// <summary>The movement of a reward box. The box hovers and turns, then it flies up and turns ever faster. Lengths are relative to half its width.</summary>
public static class RotateAnim
{
    public const float FlyAfterSeconds = 5;

    private const float Amplitude = 0.5f;
    private const float Frequency = 1;

    /// <summary>Degrees per second.</summary>
    private const float RotationSpeed = 50;

    /// <summary>Degrees that each tick adds for each second of the flight.</summary>
    private const float SpeedOverLifegain = 0.01f;

    private const float FlySpeed = 5;
    private const float FlySpeedAcc = 2;

    /// <summary>Returns the height of the box above its place and its rotation in radians, this many seconds after it has appeared.</summary>
    public static (float Height, float Turn) At(float seconds)
    {
        var flown = Math.Max(0, seconds - FlyAfterSeconds);
        var gaining = Math.Min(flown, FlySpeed / FlySpeedAcc);
        var height = Amplitude * MathF.Sin(Math.Min(seconds, FlyAfterSeconds) * Frequency) + FlySpeedAcc / 2 * gaining * gaining + FlySpeed * (flown - gaining);
        var degrees = RotationSpeed * seconds + SpeedOverLifegain / GameTime.TickSeconds * flown * flown / 2;
        return (height, degrees * MathF.PI / 180);
    }
}
