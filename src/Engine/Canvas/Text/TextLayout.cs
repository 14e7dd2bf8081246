using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>Text arranged in lines. The object keeps its memory, so that a counter can be set again and again without garbage.</summary>
public sealed class TextLayout
{
    private readonly List<Letter> _letters = [];
    private readonly List<float> _widths = [];

    /// <summary>Width of the widest line, and height from the top of the first line to the bottom of the last.</summary>
    public Vector2 Size { get; private set; }

    public int Lines => _widths.Count;

    /// <summary>The font size of the text.</summary>
    public float LineSize { get; private set; }

    public bool HasLinks { get; private set; }

    internal ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(_letters);

    /// <summary>Returns the distance of a line's start from the left side of a rectangle of this width.</summary>
    internal float Indent(int line, float width, TextAlign align) => ((int)align % 3) * (width - _widths[line]) / 2;

    /// <summary>Returns the baseline of the first line. Centred text has as much space above its capitals as below its last baseline.</summary>
    internal float FootOfFirstLine(in Box at, TextAlign align) => ((int)align / 3) switch
    {
        0 => at.Y + LineSize * Fonts.Medium.Ascent,
        1 => at.Y + (at.Height + LineSize * Fonts.Capitals - (Lines - 1) * LineSize * Fonts.LineStep) / 2,
        _ => at.Bottom - Size.Y + LineSize * Fonts.Medium.Ascent,
    };

    public static Vector2 Measure(string text, in TextStyle style, float width = float.PositiveInfinity)
    {
        var layout = new TextLayout();
        layout.Set(text, style, width);
        return layout.Size;
    }

    /// <summary>Arranges the text. If the style wraps, lines that are longer than the width are broken between words.</summary>
    public void Set(ReadOnlySpan<char> text, in TextStyle style, float width = float.PositiveInfinity)
    {
        _letters.Clear();
        _widths.Clear();
        LineSize = style.Size;
        HasLinks = false;
        var reader = new MarkupReader(text, style.HasMarkup, style.Bold);
        var (x, gap, afterGap) = (0f, -1f, 0);
        while (reader.Next(out var letter))
        {
            if (letter == '\n')
            {
                _widths.Add(x);
                (x, gap) = (0, -1);
                continue;
            }

            var size = style.Size * reader.Size;
            var advance = Fonts.Advance(letter, reader.Bold) * size;
            if (letter == ' ')
            {
                (gap, afterGap) = (x, _letters.Count);
            }
            else
            {
                if (style.Wraps && x + advance > width && gap >= 0)
                {
                    x = Break(gap, afterGap, x);
                    gap = -1;
                }

                _letters.Add(
                    new Letter(letter, reader.Bold, _widths.Count, x, reader.Rise * style.Size, size, reader.Colour, reader.IsUnderlined, reader.Link));
                HasLinks |= reader.Link is not null;
            }

            x += advance;
        }

        _widths.Add(x);
        var widest = 0f;
        foreach (var line in _widths) widest = MathF.Max(widest, line);
        Size = new Vector2(widest, style.Size * (1 + (_widths.Count - 1) * Fonts.LineStep));
    }

    /// <summary>Ends the line at its last space and moves the rest to the next line. Returns the position at which that line continues.</summary>
    private float Break(float gap, int afterGap, float x)
    {
        _widths.Add(gap);
        if (afterGap == _letters.Count) return 0;
        var moved = CollectionsMarshal.AsSpan(_letters)[afterGap..];
        var start = moved[0].X;
        foreach (ref var letter in moved) (letter.X, letter.Line) = (letter.X - start, letter.Line + 1);
        return x - start;
    }
}
