namespace Corvamere.Engine;

/// <summary>
/// Smooth noise from 0 to 1, around 0.5. The same position always gives the same value, on any thread. Hills and valleys are about one unit wide.
/// </summary>
public static class Noise
{
    public static float At(float x)
    {
        var cell = MathF.Floor(x);
        var column = (int)cell;
        var part = x - cell;
        return 0.5f + float.Lerp(Slope(column) * part, Slope(column + 1) * (part - 1), Fade(part));
    }

    public static float At(float x, float y) => default(NoiseWalk).At(x, y);

    internal static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    private static float Slope(int column) => Hash(column, 0) / (float)int.MaxValue - 1;

    internal static uint Hash(int column, int row)
    {
        var hash = (uint)column * 0x9E3779B1 + (uint)row * 0x85EBCA77 + 0x27D4EB2F;
        hash = (hash ^ (hash >> 15)) * 0x2C1B3C6D;
        hash = (hash ^ (hash >> 12)) * 0x297A2D39;
        return hash ^ (hash >> 15);
    }
}
