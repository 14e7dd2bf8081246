using System.Globalization;

namespace Corvamere.Engine;

/// <summary>
/// A colour with its opacity, packed as 0xRRGGBBAA. Content writes a name of the <see cref="Palette"/> or RGB, RGBA, RRGGBB or RRGGBBAA, with or without a #.
/// "Cyan*0.5" has half the opacity.
/// </summary>
public readonly record struct Colour(uint Rgba)
{
    public static readonly Colour None = new(0);
    public static readonly Colour White = new(0xFFFFFFFF);

    public float Alpha => (Rgba & 255) / 255f;

    /// <summary>Returns the same colour with this opacity, from 0 to 1.</summary>
    public Colour WithAlpha(float alpha) => new(Rgba & 0xFFFFFF00 | (uint)(Math.Clamp(alpha, 0, 1) * 255 + 0.5f));

    /// <summary>Returns a mix of both colours and their opacities. A share of 0 gives this colour, 1 the other one.</summary>
    public Colour Towards(Colour other, float share)
    {
        var mixed = 0u;
        for (var shift = 0; shift < 32; shift += 8)
        {
            var a = Rgba >> shift & 255;
            var b = other.Rgba >> shift & 255;
            mixed |= (uint)(a + (b - (float)a) * Math.Clamp(share, 0, 1) + 0.5f) << shift;
        }

        return new Colour(mixed);
    }

    /// <summary>Returns a lighter colour if the factor is above 1, and a darker one below.</summary>
    public Colour Lit(float light)
    {
        var lit = Rgba & 255;
        for (var shift = 8; shift < 32; shift += 8) lit |= (uint)Math.Min(255, (Rgba >> shift & 255) * light + 0.5f) << shift;
        return new Colour(lit);
    }

    /// <summary>Packs four numbers from 0 to 255 that aren't a colour, for the shader to unpack.</summary>
    internal static Colour Pack(Vector4 numbers)
    {
        static uint Round(float number) => (uint)(Math.Clamp(number, 0, 255) + 0.5f);
        return new Colour(Round(numbers.X) << 24 | Round(numbers.Y) << 16 | Round(numbers.Z) << 8 | Round(numbers.W));
    }

    public static Colour Rgb(uint rgb) => new(rgb << 8 | 255);

    public static Colour Parse(string text, IFormatProvider provider) => TryParse(text, out var colour) ? colour : throw new FormatException();

    public static bool TryParse(ReadOnlySpan<char> text, out Colour colour)
    {
        var star = text.IndexOf('*');
        if (star < 0) return TryParseOpaque(text, out colour);
        var known = TryParseOpaque(text[..star], out colour) & float.TryParse(text[(star + 1)..], CultureInfo.InvariantCulture, out var alpha);
        colour = colour.WithAlpha(colour.Alpha * alpha);
        return known;
    }

    private static bool TryParseOpaque(ReadOnlySpan<char> text, out Colour colour)
    {
        if (Palette.TryFind(text, out colour)) return true;
        text = text.TrimStart('#');
        if (!uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var n)) return false;
        uint Double(int digit) => (n >> digit * 4 & 15) * 17;
        switch (text.Length)
        {
            case 3: colour = new Colour(Double(2) << 24 | Double(1) << 16 | Double(0) << 8 | 255); return true;
            case 4: colour = new Colour(Double(3) << 24 | Double(2) << 16 | Double(1) << 8 | Double(0)); return true;
            case 6: colour = Rgb(n); return true;
            case 8: colour = new Colour(n); return true;
            default: return false;
        }
    }
}
