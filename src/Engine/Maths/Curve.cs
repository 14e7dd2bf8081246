namespace Corvamere.Engine;

/// <summary>A line through given points. Before the first point and after the last one it is constant.</summary>
public sealed class Curve : List<CurvePoint>
{
    public float At(float time)
    {
        if (Count == 0) return 0;
        var next = 0;
        while (next < Count && this[next].Time <= time) next++;
        if (next == Count) return this[^1].Value;
        if (next == 0) return this[0].Value;
        var before = this[next - 1];
        var after = this[next];
        return float.Lerp(before.Value, after.Value, (time - before.Time) / (after.Time - before.Time));
    }
}

/// <summary>A point of a <see cref="Curve"/>. The points must be sorted by time.</summary>
public readonly record struct CurvePoint(float Time, float Value);
