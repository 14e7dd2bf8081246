using System.Globalization;

namespace Corvamere.Engine;

/// <summary>The scene is drawn in linear light, where colours add up as lamps do.</summary>
public static class Light
{
    /// <summary>The light of a display's colour, given as 0xRRGGBB.</summary>
    public static Vector3 FromColour(uint rgb)
    {
        return new Vector3(Part(rgb >> 16), Part(rgb >> 8), Part(rgb));

        static float Part(uint value) => MathF.Pow((value & 255) / 255f, 2.2f);
    }

    /// <summary>The light of a display's colour, written as #RRGGBB.</summary>
    public static Vector3 FromColour(string text) =>
        TryParse(text) ?? throw new ContentException($"'{text}' is no colour such as #FF4058.");

    internal static Vector3? TryParse(string text) =>
        text.Length == 7 && text[0] == '#' && uint.TryParse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var rgb)
            ? FromColour(rgb)
            : null;
}
