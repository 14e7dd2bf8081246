namespace Quenvell.UI;

/// <summary>A formula, broken into lines where it would be too small in one.</summary>
public sealed class FormulaSprite : Sprite
{
    private const float HeightOfLine = 1.3f;
    private const float WidthOfLetter = 0.56f;
    private const float Largest = 0.3f;
    private const float Legible = 0.19f;

    private readonly string[] _lines;

    /// <summary>Of a letter, as a share of the picture.</summary>
    private readonly float _size;

    public FormulaSprite(string text)
    {
        var words = text.Split(' ');
        (_lines, _size) = Enumerable.Range(words.Max(static word => word.Length), text.Length).Reverse()
            .Select(width => Break(words, width))
            .Select(static lines => (lines, Size: Math.Min(1 / (lines.Length * HeightOfLine), 1 / (lines.Max(static line => line.Length) * WidthOfLetter))))
            .MaxBy(static way => Math.Min(way.Size, Legible)); // The widest wins a draw.
        _size = Math.Min(_size, Largest);
    }

    public override void Draw(Painter paint, in Box at, Image image)
    {
        var side = MathF.Min(at.Width, at.Height);
        var size = side * _size;
        var top = at.Centre.Y - (_lines.Length - 1) / 2f * size * HeightOfLine;
        for (var i = 0; i < _lines.Length; i++)
        {
            paint.Text(
                _lines[i], new Vector2(at.Centre.X, top + i * size * HeightOfLine), size, Colour.White,
                TextAlign.Centre, outline: 1.4f, outlineColour: Palette.Ink.WithAlpha(0.6f));
        }
    }

    private static string[] Break(string[] words, int width)
    {
        var lines = new List<string> { words[0] };
        foreach (var word in words.Skip(1))
        {
            if (lines[^1].Length + 1 + word.Length <= width) lines[^1] += " " + word;
            else lines.Add(word);
        }

        return [.. lines];
    }
}
