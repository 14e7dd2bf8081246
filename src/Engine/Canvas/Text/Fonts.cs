namespace Corvamere.Engine;

/// <summary>The two fonts of the interface: medium for words, and bold for numbers, titles and buttons.</summary>
public static class Fonts
{
    /// <summary>Height of capitals, as a share of the font size.</summary>
    public const float Capitals = 0.607f;

    /// <summary>Distance between two lines, as a share of the font size.</summary>
    public const float LineStep = 1.08f;

    /// <summary>Neither font has an arrow, so the interface draws its own.</summary>
    public const char Arrow = '→';
    private const float ArrowWidth = 0.78f;

    private static readonly Lazy<FontFace> Words = new(() => Load("Roboto-Medium.ttf"));
    private static readonly Lazy<FontFace> Numbers = new(() => Load("Roboto-Bold.ttf"));

    public static FontFace Medium => Words.Value;

    public static FontFace Bold => Numbers.Value;

    /// <summary>Distance to the next letter, as a share of the font size. Letters that the font lacks become question marks.</summary>
    public static float Advance(char letter, bool bold)
    {
        if (letter == Arrow) return ArrowWidth;
        var face = bold ? Bold : Medium;
        return face.Advance(face.Has(letter) || letter < ' ' || letter == '\u200B' ? letter : '?');
    }

    /// <summary>Logs an error if a font can't be read.</summary>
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
