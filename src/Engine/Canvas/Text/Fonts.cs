namespace Corvamere.Engine;

/// <summary>The two weights of the interface: one for words, one for numbers, titles and buttons.</summary>
public static class Fonts
{
    /// <summary>How tall capitals are, as a share of the size.</summary>
    public const float Capitals = 0.607f;

    /// <summary>From one line to the next, as a share of the size.</summary>
    public const float LineStep = 1.08f;

    /// <summary>Neither weight has an arrow; the interface draws its own, this wide.</summary>
    public const char Arrow = '→';
    private const float ArrowWidth = 0.78f;

    private static readonly Lazy<FontFace> Words = new(() => Load("Roboto-Medium.ttf"));
    private static readonly Lazy<FontFace> Numbers = new(() => Load("Roboto-Bold.ttf"));

    public static FontFace Medium => Words.Value;

    public static FontFace Bold => Numbers.Value;

    /// <summary>How far the next letter stands, as a share of the size. Letters that the font lacks become question marks.</summary>
    public static float Advance(char letter, bool bold)
    {
        if (letter == Arrow) return ArrowWidth;
        var face = bold ? Bold : Medium;
        return face.Advance(face.Has(letter) || letter < ' ' || letter == '\u200B' ? letter : '?');
    }

    /// <summary>Says if a font can't be read.</summary>
    internal static void Report(ILogger logger)
    {
        if (Medium == FontFace.Plain || Bold == FontFace.Plain)
            logger.LogError("A file in the folder 'fonts' beside the program can't be read; letters stand at even distances.");
    }

    private static FontFace Load(string file)
    {
        try
        {
            return new FontFace(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "fonts", file)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException or ArgumentOutOfRangeException)
        {
            return FontFace.Plain;
        }
    }
}
