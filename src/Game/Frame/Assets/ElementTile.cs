using System.Globalization;

namespace Quenvell.UI;

/// <summary>
/// A chemical element: a rounded tile in the colours of its group, with its symbol and atomic number. An isotope has its mass number instead, on a gold badge
/// in another corner, so that nobody takes the one number for the other. Small tiles have no atomic number.
/// </summary>
public sealed class ElementTile(string symbol, int number, Gradient group, bool isIsotope = false) : Sprite
{
    /// <summary>Without the number, oxygen looks like a zero beside an amount.</summary>
    private const float SmallestWithNumber = 26;

    private const float SmallestBadge = 17;
    private const float LargestBadge = 44;

    private static readonly Gradient Gold = new(Colour.Rgb(0xFFE08A), Colour.Rgb(0xFF8B2E));

    private readonly string _number = number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Returns the surface that all tiles of charts use.</summary>
    public static Surface Plate(float side, Gradient group) => new()
    {
        Radius = side * 0.24f, Fill = group, Border = MathF.Max(1, side * 0.028f), Edge = Colour.White.WithAlpha(0.55f),
        Sheen = new Vector2(0.17f, side * 0.5f), Shadow = new Vector3(2, 5, 0.5f), EdgeFade = 0.45f,
    };

    /// <summary>Draws the badge with the mass number of an isotope. Without a number the badge is a dot.</summary>
    /// <param name="end">The middle of the badge's right edge.</param>
    public static void DrawBadge(Painter paint, string mass, Vector2 end, float height)
    {
        var width = height * Math.Max(1, 0.5f + 0.46f * mass.Length);
        var badge = new Box(end.X - width, end.Y - height / 2, width, height);
        paint.Surface(badge, new Surface
        {
            Radius = height / 2, Fill = Gold, Border = 1.4f, Edge = Colour.White.WithAlpha(0.9f), Sheen = new Vector2(0.3f, height * 0.55f),
        });
        if (mass.Length > 0) paint.Text(mass, badge.Centre, height * 0.8f, Colour.Rgb(0x4A1A08), TextAlign.Centre);
    }

    public override void Draw(Painter paint, in Box at, Image image)
    {
        var side = MathF.Min(at.Width, at.Height);
        var tile = Box.Around(at.Centre, side, side);
        paint.Surface(tile, Plate(side, group));
        var hasNumber = side >= SmallestWithNumber;
        if (hasNumber && !isIsotope)
            paint.Text(_number, tile.Position + new Vector2(0.13f, 0.21f) * side, MathF.Max(12, side * 0.25f), Colour.White.WithAlpha(0.95f));
        var size = side * (symbol.Length > 1 ? 0.56f : 0.62f);
        var foot = tile.Position + new Vector2(0.5f, !hasNumber ? 0.52f : isIsotope ? 0.45f : 0.6f) * side;
        paint.Text(symbol, foot, size, Colour.White, TextAlign.Centre, outline: MathF.Max(1, side * 0.03f), outlineColour: group.Bottom.WithAlpha(0.75f));
        if (!isIsotope) return;
        var height = hasNumber ? Math.Clamp(side * 0.36f, SmallestBadge, LargestBadge) : side * 0.36f;
        DrawBadge(paint, hasNumber ? _number : "", tile.Position + new Vector2(1.08f, 0.92f) * side, height);
    }
}
