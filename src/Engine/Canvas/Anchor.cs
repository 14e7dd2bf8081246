namespace Corvamere.Engine;

/// <summary>
/// The part of the parent to which a widget is attached, from (0, 0) at the upper left to (1, 1) at the lower right. If both ends differ, the widget stretches
/// with its parent. Content writes a name ("BottomRight", "Fill", "FillTop"), or two or four numbers.
/// </summary>
public readonly record struct Anchor(Vector2 From, Vector2 To)
{
    public static readonly Anchor TopLeft = At(0, 0);
    public static readonly Anchor Top = At(0.5f, 0);
    public static readonly Anchor TopRight = At(1, 0);
    public static readonly Anchor Left = At(0, 0.5f);
    public static readonly Anchor Centre = At(0.5f, 0.5f);
    public static readonly Anchor Right = At(1, 0.5f);
    public static readonly Anchor BottomLeft = At(0, 1);
    public static readonly Anchor Bottom = At(0.5f, 1);
    public static readonly Anchor BottomRight = At(1, 1);
    public static readonly Anchor Fill = new(Vector2.Zero, Vector2.One);

    /// <summary>Stretches along the upper edge of the parent.</summary>
    public static readonly Anchor FillTop = new(Vector2.Zero, Vector2.UnitX);
    public static readonly Anchor FillBottom = new(Vector2.UnitY, Vector2.One);
    public static readonly Anchor FillLeft = new(Vector2.Zero, Vector2.UnitY);
    public static readonly Anchor FillRight = new(Vector2.UnitX, Vector2.One);

    private static readonly Dictionary<string, Anchor> Names = new()
    {
        [nameof(TopLeft)] = TopLeft, [nameof(Top)] = Top, [nameof(TopRight)] = TopRight,
        [nameof(Left)] = Left, [nameof(Centre)] = Centre, [nameof(Right)] = Right,
        [nameof(BottomLeft)] = BottomLeft, [nameof(Bottom)] = Bottom, [nameof(BottomRight)] = BottomRight,
        [nameof(Fill)] = Fill, [nameof(FillTop)] = FillTop, [nameof(FillBottom)] = FillBottom,
        [nameof(FillLeft)] = FillLeft, [nameof(FillRight)] = FillRight,
    };

    public static Anchor At(float x, float y) => new(new Vector2(x, y), new Vector2(x, y));

    public static Anchor Parse(string text, IFormatProvider provider)
    {
        if (Names.TryGetValue(text, out var named)) return named;
        var n = ValueParser.Numbers(text);
        return n.Length switch
        {
            2 => At(n[0], n[1]),
            4 => new Anchor(new Vector2(n[0], n[1]), new Vector2(n[2], n[3])),
            _ => throw new FormatException(),
        };
    }
}
