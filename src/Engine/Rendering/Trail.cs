namespace Corvamere.Engine;

/// <summary>A ribbon of light behind a moving thing. It fades with age.</summary>
public sealed class Trail(Material material)
{
    private const int Length = 40; // In ticks.

    /// <summary>Part of the ribbon in which the far end fades, in half widths. A ribbon that has just begun would otherwise end in a hard edge.</summary>
    private const float Fading = 5;

    private readonly Vector3[] _places = new Vector3[Length];
    private int _count;
    private int _first;

    public Material Material { get; set; } = material;

    public float HalfWidth { get; set; } = 1;

    /// <summary>Width of the far end, as a share of the width at the start.</summary>
    public float EndWidth { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Strength { get; set; } = 1;

    /// <summary>Adds the current start of the ribbon. Call it once per tick.</summary>
    public void Tick(Vector3 place)
    {
        _first = (_first + Length - 1) % Length;
        _places[_first] = place;
        _count = Math.Min(_count + 1, Length);
    }

    public void Clear() => _count = 0;

    public void Draw(Frame frame)
    {
        var pieces = frame.Instances(Material);
        var rest = 0f; // Length of the ribbon from the current piece to the far end.
        for (var i = 0; i < _count - 2; i++) rest += Vector3.Distance(At(i, frame.Part), At(i + 1, frame.Part));
        for (var i = 0; i < _count - 2; i++)
        {
            var (from, to) = (At(i, frame.Part), At(i + 1, frame.Part));
            var (before, way) = (rest, Vector3.Distance(from, to));
            rest -= way;
            if (way < 0.01f) continue;
            pieces.Add(new Instance(
                new Vector4(from, WidthAt(i)),
                new Vector4(to, WidthAt(i + 1)),
                new Vector4(Direction(i, frame.Part), Strength * Left(i) * Left(i) * ClearAt(before)),
                new Vector4(Direction(i + 1, frame.Part), Strength * Left(i + 1) * Left(i + 1) * ClearAt(rest))));
        }
    }

    private static float Left(int i) => 1 - (i + 1f) / Length;

    private float ClearAt(float rest) => Math.Clamp(rest / (Fading * HalfWidth), 0, 1);

    private float WidthAt(int i) => HalfWidth * float.Lerp(EndWidth, 1, Left(i));

    /// <summary>Positions are interpolated within the tick, so that the ribbon stays attached to its source.</summary>
    private Vector3 At(int i, float part) => Vector3.Lerp(Place(i + 1), Place(i), part);

    private Vector3 Place(int i) => _places[(_first + Math.Clamp(i, 0, _count - 1)) % Length];

    private Vector3 Direction(int i, float part) => (At(i + 1, part) - At(Math.Max(0, i - 1), part)).Direction(otherwise: Vector3.UnitZ);
}
