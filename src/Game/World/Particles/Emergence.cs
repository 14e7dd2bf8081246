namespace Quenvell.Game;

/// <summary>What a layer holds comes into sight behind a wave that runs outwards from its middle.</summary>
public static class Emergence
{
    /// <summary>How far the wave runs, and how long it takes for that.</summary>
    public const float Radius = 420, Seconds = 2.8f;

    private const float SecondsToGrow = 0.9f;

    /// <summary>From 0 to 1, and a little above it on the way.</summary>
    /// <param name="place">On the ground.</param>
    /// <param name="seconds">Since the wave has left the middle.</param>
    public static float SizeAt(Vector3 place, double seconds) =>
        seconds >= Seconds + SecondsToGrow ? 1 : Grown(seconds - SecondsTo((place with { Y = 0 }).Length()));

    /// <summary>When the wave has come so far. It slows down, as waves do that are drawn.</summary>
    public static double SecondsTo(float distance) => Seconds * (1 - MathF.Sqrt(1 - Math.Min(1, distance / Radius)));

    /// <summary>How far the wave has come.</summary>
    public static float FrontAt(double seconds)
    {
        var left = 1 - Math.Clamp((float)seconds / Seconds, 0, 1);
        return Radius * (1 - left * left);
    }

    /// <summary>How large something is, from 0 to 1 and a little above it, so long after it has appeared.</summary>
    public static float Grown(double seconds) => Ease.BackOut.At(Math.Clamp((float)seconds / SecondsToGrow, 0, 1));
}
