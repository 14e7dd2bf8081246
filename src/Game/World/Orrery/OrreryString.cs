namespace Quenvell.Game;

/// <summary>A string of the model, which the pilot can pluck.</summary>
/// <param name="number">From the middle.</param>
public sealed class OrreryString(int number)
{
    private const float SecondsToHear = 6;
    private const float Jump = 10, FullSwing = 1;

    private Vector2 _touched = Vector2.UnitX;
    private double _touchedAt = double.NegativeInfinity;
    private float _strength;

    public int Number { get; } = number;

    public float Radius { get; } = 32 + 13.5f * number + 0.7f * number * number;

    /// <summary>Each lies a little on one side.</summary>
    public Vector2 Slope { get; } = new Vector2(MathF.Sin(number * 2.4f), MathF.Cos(number * 2.4f)) * 0.028f;

    public int Pearls { get; } = number % 3 == 2 ? 24 + 8 * number : 0;

    /// <summary>As on an instrument.</summary>
    public int Notches { get; } = number % 3 == 1 ? 120 + 40 * number : 0;

    /// <summary>Whether the pilot has flown over it in this tick. Who is put somewhere else does not touch what lies between.</summary>
    public bool Touch(Vector3 before, Vector3 now, double time)
    {
        var (from, to) = (new Vector2(before.X, before.Z), new Vector2(now.X, now.Z));
        var way = Vector2.Distance(from, to);
        if (from.Length() < Radius == to.Length() < Radius || way > Jump) return false;
        (_touched, _touchedAt, _strength) = (Vector2.Normalize(to), time, Math.Clamp(way / FullSwing, 0.3f, 1));
        return true;
    }

    /// <summary>Where it was plucked, how many seconds ago, and how hard.</summary>
    internal Vector4 SoundAt(double time)
    {
        var seconds = (float)Math.Min(time - _touchedAt, SecondsToHear);
        return new Vector4(_touched, seconds, seconds < SecondsToHear ? _strength : 0);
    }

    /// <summary>How high it lies in this direction.</summary>
    internal float HeightAt(Vector2 way) => OrreryPainter.Height + Vector2.Dot(way, Slope) * Radius;
}
