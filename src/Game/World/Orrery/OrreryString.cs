namespace Quenvell.Game;

/// <summary>A ring of the model. It sounds like a string when the pilot flies over it.</summary>
/// <param name="number">Number of the ring, counted from the middle.</param>
public sealed class OrreryString(int number)
{
    private const float SecondsToHear = 6;
    private const float Jump = 10, FullSwing = 1;

    private Vector2 _touched = Vector2.UnitX;
    private double _touchedAt = double.NegativeInfinity;
    private float _strength;

    public int Number { get; } = number;

    public float Radius { get; } = 32 + 13.5f * number + 0.7f * number * number;

    /// <summary>Direction and amount of the ring's tilt.</summary>
    public Vector2 Slope { get; } = new Vector2(MathF.Sin(number * Bearing.GoldenAngle), MathF.Cos(number * Bearing.GoldenAngle)) * 0.028f;

    public int Pearls { get; } = number % 3 == 2 ? 24 + 8 * number : 0;

    /// <summary>Number of notches on the ring, like those on the neck of an instrument.</summary>
    public int Notches { get; } = number % 3 == 1 ? 120 + 40 * number : 0;

    /// <summary>Whether the pilot has crossed the ring in this tick. A jump to another place doesn't count.</summary>
    public bool Touch(Vector3 before, Vector3 now, double time)
    {
        var (from, to) = (new Vector2(before.X, before.Z), new Vector2(now.X, now.Z));
        var way = Vector2.Distance(from, to);
        if (from.Length() < Radius == to.Length() < Radius || way > Jump) return false;
        _touched = Vector2.Normalize(to);
        _touchedAt = time;
        _strength = Math.Clamp(way / FullSwing, 0.3f, 1);
        return true;
    }

    /// <summary>Place of the last touch, seconds since then, and its strength.</summary>
    internal Vector4 SoundAt(double time)
    {
        var seconds = (float)Math.Min(time - _touchedAt, SecondsToHear);
        return new Vector4(_touched, seconds, seconds < SecondsToHear ? _strength : 0);
    }

    /// <summary>Height of the ring in this direction.</summary>
    internal float HeightAt(Vector2 way) => OrreryPainter.Height + Vector2.Dot(way, Slope) * Radius;
}
