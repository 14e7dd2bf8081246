namespace Corvamere.Engine;

/// <summary>A line through points, drawn by a designer. Before the first and after the last it stays level.</summary>
public sealed class Curve : List<CurvePoint>
{
    public float At(float time)
    {
        if (Count == 0) return 0;
        var next = FindIndex(point => point.Time > time);
        if (next < 0) return this[^1].Value;
        if (next == 0) return this[0].Value;
        var (before, after) = (this[next - 1], this[next]);
        return float.Lerp(before.Value, after.Value, (time - before.Time) / (after.Time - before.Time));
    }
}

/// <summary>Points are listed in the order of their times.</summary>
public readonly record struct CurvePoint(float Time, float Value);
