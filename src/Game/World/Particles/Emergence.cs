namespace Quenvell.Game;

/// <summary>A wave that runs outwards from the middle of a layer. The objects of the layer appear behind it.</summary>
public static class Emergence
{
    /// <summary>Distance and duration of the wave.</summary>
    public const float Radius = 420, Seconds = 2.8f;

    private const float SecondsToGrow = 0.9f;

    /// <summary>Size factor of an object, from 0 to 1. It is briefly a little above 1.</summary>
    /// <param name="seconds">Seconds since the wave started.</param>
    public static float SizeAt(Vector3 place, double seconds) =>
        seconds >= Seconds + SecondsToGrow ? 1 : Grown(seconds - SecondsTo(place.Flat().Length()));

    /// <summary>Seconds until the wave has reached a distance from the middle. The wave slows down on its way.</summary>
    public static double SecondsTo(float distance) => Seconds * (1 - MathF.Sqrt(1 - Math.Min(1, distance / Radius)));

    /// <summary>Distance that the wave has reached.</summary>
    public static float FrontAt(double seconds)
    {
        var left = 1 - Math.Clamp((float)seconds / Seconds, 0, 1);
        return Radius * (1 - left * left);
    }

    /// <summary>Size factor of an object so many seconds after it appeared, from 0 to 1. It is briefly a little above 1.</summary>
    public static float Grown(double seconds) => Ease.BackOut.At(Math.Clamp((float)seconds / SecondsToGrow, 0, 1));
}
