/*
 * Draws a pill of fixed proportions in the middle of its box, with text sized by the pill's width.
 */
namespace Quenvell.UI;

/// <summary>A coloured pill with a few letters, such as ×2.</summary>
public sealed class PillSprite(string text, Gradient fill) : Sprite
{
    public override void Draw(Painter paint, in Box at, Image image)
    {
        // The tighter side decides: a box of 100 by 40 gives a pill of 58 by 40, one of 29 by 40
        // gives 29 by 20.
        var width = MathF.Min(at.Width, at.Height * 1.45f);
        var pill = Box.Around(at.Centre, width, width / 1.45f);
        paint.Surface(pill, new Surface
        {
            Radius = width,
            Fill = fill,
            Border = 1.4f,
            Edge = Colour.White.WithAlpha(0.6f),
            Sheen = new Vector2(0.17f, pill.Height / 2),
        });
        paint.Text(text, pill.Centre, width * 0.41f, Colour.White, TextAlign.Centre, outline: 1.4f, outlineColour: fill.Bottom.WithAlpha(0.8f));
    }
}
