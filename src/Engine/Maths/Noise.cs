namespace Corvamere.Engine;

/// <summary>Smooth noise from 0 to 1, around 0.5: the same for the same place, on any thread. One unit holds one hill or valley.</summary>
public static class Noise
{
    public static float At(float x)
    {
        var cell = MathF.Floor(x);
        var (column, part) = ((int)cell, x - cell);
        return 0.5f + float.Lerp(Slope(column) * part, Slope(column + 1) * (part - 1), Fade(part));
    }

    public static float At(float x, float y)
    {
        var (left, low) = (MathF.Floor(x), MathF.Floor(y));
        var (column, row) = ((int)left, (int)low);
        var (u, v) = (x - left, y - low);
        var lower = float.Lerp(Corner(column, row, u, v), Corner(column + 1, row, u - 1, v), Fade(u));
        var upper = float.Lerp(Corner(column, row + 1, u, v - 1), Corner(column + 1, row + 1, u - 1, v - 1), Fade(u));
        return Math.Clamp(0.5f + float.Lerp(lower, upper, Fade(v)) / MathF.Sqrt(2), 0, 1);
    }

    private static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    private static float Slope(int column) => Hash(column, 0) / (float)int.MaxValue - 1;

    private static float Corner(int column, int row, float x, float y)
    {
        var (sin, cos) = MathF.SinCos(Hash(column, row) * (MathF.Tau / uint.MaxValue));
        return cos * x + sin * y;
    }

    private static uint Hash(int column, int row)
    {
        var hash = (uint)column * 0x9E3779B1 + (uint)row * 0x85EBCA77 + 0x27D4EB2F;
        hash = (hash ^ (hash >> 15)) * 0x2C1B3C6D;
        hash = (hash ^ (hash >> 12)) * 0x297A2D39;
        return hash ^ (hash >> 15);
    }
}
