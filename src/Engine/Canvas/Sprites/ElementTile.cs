namespace Corvamere.Engine;

/// <summary>
/// A chemical element: a rounded tile in the colours of its group, with its symbol and a number. An isotope shows its mass number and has a gold dot. Small
/// tiles have no number.
/// </summary>
public sealed class ElementTile(string symbol, int number, Gradient group, bool isIsotope = false) : Sprite
{
    private const float SmallestWithNumber = 34;
    private const float LargestDot = 44;

    private readonly string _number = number.ToString(System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Returns the surface that all tiles of charts use.</summary>
    public static Surface Plate(float side, Gradient group) => new()
    {
        Radius = side * 0.24f, Fill = group, Border = MathF.Max(1, side * 0.028f), Edge = Colour.White.WithAlpha(0.55f),
        Sheen = new Vector2(0.17f, side * 0.5f), Shadow = new Vector3(2, 5, 0.5f), EdgeFade = 0.45f,
    };

    public override void Draw(Painter paint, in Box at, Image image)
    {
        var side = MathF.Min(at.Width, at.Height);
        var tile = Box.Around(at.Centre, side, side);
        paint.Surface(tile, Plate(side, group));
        var isLarge = side >= SmallestWithNumber;
        if (isLarge) paint.Text(_number, tile.Position + new Vector2(0.13f, 0.21f) * side, MathF.Max(12, side * 0.25f), Colour.White.WithAlpha(0.95f));
        var size = side * (symbol.Length > 1 ? 0.56f : 0.62f);
        var foot = tile.Position + new Vector2(0.5f, isLarge ? 0.6f : 0.52f) * side;
        paint.Text(symbol, foot, size, Colour.White, TextAlign.Centre, outline: MathF.Max(1, side * 0.03f), outlineColour: group.Bottom.WithAlpha(0.75f));
        if (!isIsotope) return;
        var dot = Box.Around(tile.Position + new Vector2(side * 0.92f), MathF.Min(side / 3, LargestDot), MathF.Min(side / 3, LargestDot));
        var amber = new Gradient(Colour.Rgb(0xFFE08A), Colour.Rgb(0xFF8B2E));
        paint.Surface(dot, new Surface
        {
            Radius = side, Fill = amber, Border = 1.4f, Edge = Colour.White.WithAlpha(0.9f), Sheen = new Vector2(0.3f, dot.Height * 0.55f),
        });
    }
}
