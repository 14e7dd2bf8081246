/*
 * Turns signs, icons and text into quads. Signs, icons and underlines are given in widget units
 * and pass through `Add` or `Fill`, which place them and drop what lies outside the clip. Letters
 * compute their own places in units of the space and skip that test, so `Text` tests the whole
 * block once beforehand. It then draws outlines, letters and underlines in that order, all from
 * the same `foot`.
 */
namespace Corvamere.Engine;

public sealed partial class Painter
{
    /// <summary>
    /// Compared with the letter size after `State.Scale`, so the same text can lose the extra
    /// weight when its widget is enlarged.
    /// </summary>
    private const float ThinBelow = 17;
    private const float Thicker = 0.12f;

    /// <summary>
    /// Refilled by each one-line `Text` call, so its content holds only until the next one.
    /// </summary>
    private readonly TextLayout _scratch = new();

    /// <summary>Draws a sign of the atlas around a point.</summary>
    public void Sign(string name, Vector2 centre, float size, Gradient colour, float outline = 0, Colour outlineColour = default)
    {
        if (atlas.FindSign(name) is not { } cell) return;
        // Widget units per atlas pixel: a size of 22 gives 0.5, so a cell 40 pixels wide covers 20
        // units.
        var scale = size / Atlas.SignSize;
        Add(Box.Around(centre, cell.Size.X * scale, cell.Size.Y * scale), new Quad
        {
            Shape = new Vector4(Atlas.Reach * scale * State.Scale, outline * State.Scale, 0, (float)QuadKind.Sign),
            Extra = cell.Part, Top = colour.Top, Bottom = colour.Bottom, Edge = outlineColour,
        });
    }

    /// <summary>Draws a coloured icon of the atlas around a point. Returns false if there is no icon with this name.</summary>
    public bool Icon(string name, Vector2 centre, float size, Colour tint)
    {
        if (atlas.FindPicture(name) is not { } part) return false;
        Picture(Box.Around(centre, size * Atlas.PictureMargin, size * Atlas.PictureMargin), atlas.Pictures, part, tint);
        return true;
    }

    /// <summary>Draws one line of text whose capitals are centred at the height of the point.</summary>
    public void Text(
        ReadOnlySpan<char> text, Vector2 point, float size, Colour colour,
        TextAlign align = TextAlign.Left, bool bold = true, float outline = 0, Colour outlineColour = default)
    {
        _scratch.Set(text, new TextStyle(size, bold));
        // Remainders 0, 1 and 2 move the text left by none, half or all of its width. The box then
        // fits the text exactly, hence `Left`.
        Text(_scratch, new Box(point.X - ((int)align % 3) * _scratch.Size.X / 2, point.Y, _scratch.Size.X, 0), TextAlign.Left, colour, outline, outlineColour);
    }

    /// <summary>Draws laid out text in a rectangle. All outlines are drawn first, so that none darkens the next letter.</summary>
    public void Text(TextLayout text, in Box at, TextAlign align, Gradient colour, float outline = 0, Colour outlineColour = default)
    {
        // The text's diagonal widens the test, because text can exceed its box; one-line text has
        // a box of height 0.
        if (text.Letters.Length == 0 || !MayBeSeen(Placed(at), text.Size.Length() * State.Scale)) return;
        var foot = text.FootOfFirstLine(at, align);
        if (outline > 0) Letters(text, at, align, foot, outlineColour, outline, isOutline: true);
        Letters(text, at, align, foot, colour, 0, isOutline: false);
        Underline(text, at, align, foot, colour.Top);
    }

    /// <summary>
    /// Draws one bar per unbroken run of underlined letters on a line, with the size and colour of
    /// the run's first letter.
    /// </summary>
    private void Underline(TextLayout text, in Box at, TextAlign align, float foot, Colour colour)
    {
        var letters = text.Letters;
        for (var first = 0; first < letters.Length; first++)
        {
            if (!letters[first].IsUnderlined) continue;
            var last = first;
            while (last + 1 < letters.Length && letters[last + 1].IsUnderlined && letters[last + 1].Line == letters[first].Line) last++;
            var (from, to) = (letters[first], letters[last]);
            var start = at.X + text.Indent(from.Line, at.Width, align) + from.X;
            var y = foot + from.Line * text.LineSize * Fonts.LineStep + from.Size * 0.09f;
            Fill(new Box(start, y, to.X + Fonts.Advance(to.Code, to.Bold) * to.Size - from.X, MathF.Max(1, from.Size * 0.06f)), 0, from.Colour ?? colour);
            first = last;
        }
    }

    private void Letters(TextLayout text, in Box at, TextAlign align, float foot, Gradient colour, float outline, bool isOutline)
    {
        var (line, x, y) = (-1, 0f, 0f);
        foreach (ref readonly var letter in text.Letters)
        {
            if (letter.Line != line)
            {
                // Lines start on whole pixels, because small letters would blur otherwise.
                line = letter.Line;
                x = State.Origin.X + (at.X + text.Indent(line, at.Width, align)) * State.Scale;
                y = State.Origin.Y + (foot + line * text.LineSize * Fonts.LineStep) * State.Scale;
                // Only space 0 is measured in screen pixels. Heights snap to half pixels: 10.3
                // becomes 10.5.
                if (State.Space == 0) (x, y) = (MathF.Round(x), MathF.Round(y * 2) / 2);
            }

            ref readonly var cell = ref atlas.Letter(letter.Code, letter.Bold);
            // Letters without an image need no quad; the next letter's X comes from the layout, so
            // the gap remains.
            if (cell.Size.X == 0) continue;
            var scale = letter.Size * State.Scale / Atlas.LetterSize;
            var own = letter.Colour is { } special && !isOutline ? special : colour;
            // The outline is a heavier copy of the letter, so its width goes into the weight and
            // `Edge` stays unset.
            var quad = new Quad
            {
                Shape = new Vector4(
                    Atlas.Reach * scale, 0, outline * State.Scale + (letter.Size * State.Scale < ThinBelow ? Thicker : 0), (float)QuadKind.Sign),
                Extra = cell.Part, Top = own.Top, Bottom = own.Bottom,
            };
            var place = new Vector2(x + letter.X * State.Scale, y - letter.Rise * State.Scale) + cell.Offset * scale;
            AddPlaced(new Box(place, cell.Size * scale), ref quad);
        }
    }
}
