namespace Quenvell.UI;

/// <summary>A formula, broken into lines if the letters would be too small on one line. Each further line begins with an operator.</summary>
public sealed class FormulaSprite : Sprite
{
    private const float HeightOfLine = 1.3f;
    private const float WidthOfLetter = 0.56f;
    private const float Largest = 0.3f;
    private const float Legible = 0.135f;

    /// <summary>Size of the formula relative to a normal picture. Formulas may extend into the margin.</summary>
    private const float Reach = 1.45f;

    private readonly string[] _lines;

    /// <summary>Size of a letter, as a share of the picture.</summary>
    private readonly float _size;

    public FormulaSprite(string text)
    {
        var terms = FindTerms(text);
        (_lines, _size) = Enumerable.Range(terms.Max(static term => term.Length), text.Length).Reverse()
            .Select(width => Break(terms, width))
            .Select(static lines => (lines, Size: Math.Min(1 / (lines.Length * HeightOfLine), 1 / (lines.Max(static line => line.Length) * WidthOfLetter))))
            .MaxBy(static way => Math.Min(way.Size, Legible)); // Of equally good ways, the one with the widest lines.
        _size = Math.Min(_size, Largest);
    }

    public override void Draw(Painter paint, in Box at, Image image)
    {
        var side = MathF.Min(at.Width, at.Height) * Reach;
        var size = side * _size;
        var top = at.Centre.Y - (_lines.Length - 1) / 2f * size * HeightOfLine;
        for (var i = 0; i < _lines.Length; i++)
        {
            paint.Text(
                _lines[i], new Vector2(at.Centre.X, top + i * size * HeightOfLine), size, Colour.White,
                TextAlign.Centre, outline: 1.4f, outlineColour: Palette.Ink.WithAlpha(0.6f));
        }
    }

    private static List<string> FindTerms(string text)
    {
        var terms = new List<string>();
        foreach (var word in text.Split(' '))
        {
            if (terms.Count == 0 || word is "=" or "≥" or "+" or "−") terms.Add(word);
            else terms[^1] += " " + word;
        }

        return terms;
    }

    private static string[] Break(List<string> terms, int width)
    {
        var lines = new List<string> { terms[0] };
        foreach (var term in terms.Skip(1))
        {
            if (lines[^1].Length + 1 + term.Length <= width) lines[^1] += " " + term;
            else lines.Add(term);
        }

        return [.. lines];
    }
}
