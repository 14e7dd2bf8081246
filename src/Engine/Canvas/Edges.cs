namespace Corvamere.Engine;

/// <summary>
/// Distances from the four sides. Content writes one number for all, two for the sides and for top and bottom, or four for left, top, right and bottom.
/// </summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Vector2 Sum => new(Left + Right, Top + Bottom);

    public static Edges Parse(string text, IFormatProvider provider)
    {
        var n = ValueParser.Numbers(text);
        return n.Length switch
        {
            1 => new Edges(n[0], n[0], n[0], n[0]),
            2 => new Edges(n[0], n[1], n[0], n[1]),
            4 => new Edges(n[0], n[1], n[2], n[3]),
            _ => throw new FormatException(),
        };
    }
}
