namespace Corvamere.Engine;

/// <summary>
/// Reads text with markup letter by letter, and knows the look of the current letter. The tags are <c>&lt;b&gt; &lt;small&gt; &lt;color=#4BE59A&gt;
/// &lt;color=green&gt; &lt;sup&gt; &lt;sub&gt; &lt;u&gt; &lt;link="id"&gt; &lt;br&gt;</c>. Unknown tags stay in the text.
/// </summary>
internal ref struct MarkupReader(ReadOnlySpan<char> text, bool hasMarkup, bool bold)
{
    private const float Raised = 0.32f;
    private const float Sunk = -0.1f;
    private const float Small = 0.66f;
    private const float Smaller = 0.9f;

    private readonly ReadOnlySpan<char> _text = text;
    private readonly bool _bold = bold;
    private int _at;

    public bool Bold { get; private set; } = bold;

    public Colour? Colour { get; private set; }

    public bool IsUnderlined { get; private set; }

    public string? Link { get; private set; }

    /// <summary>Height above the baseline, as a share of the font size.</summary>
    public float Rise { get; private set; }

    public float Size { get; private set; } = 1;

    /// <summary>Reads the next letter, which may be a line feed. Returns false at the end.</summary>
    public bool Next(out char letter)
    {
        while (_at < _text.Length)
        {
            letter = _text[_at++];
            if (letter == '\r') continue;
            if (letter != '<' || !hasMarkup) return true;
            var length = _text[_at..].IndexOf('>');
            if (length < 0) return true;
            var tag = _text.Slice(_at, length);
            if (tag is not "br" && !Apply(tag)) return true;
            _at += length + 1;
            if (tag is not "br") continue;
            letter = '\n';
            return true;
        }

        letter = default;
        return false;
    }

    private bool Apply(ReadOnlySpan<char> tag)
    {
        switch (tag)
        {
            case "b": Bold = true; return true;
            case "/b": Bold = _bold; return true;
            case "sup": (Rise, Size) = (Raised, Small); return true;
            case "sub": (Rise, Size) = (Sunk, Small); return true;
            case "/sup" or "/sub" or "/small": (Rise, Size) = (0, 1); return true;
            case "small": Size = Smaller; return true;
            case "/color": Colour = null; return true;
            case "u" or "/u": IsUnderlined = tag is "u"; return true;
            case "/link": Link = null; return true;
        }

        if (tag.StartsWith("link="))
        {
            Link = tag[5..].Trim('"').ToString();
            return true;
        }

        if (!tag.StartsWith("color=") || !Engine.Colour.TryParse(tag[6..].Trim('"'), out var colour)) return false;
        Colour = colour;
        return true;
    }
}
