namespace Corvamere.Engine;

/// <summary>A colour at the upper edge that turns into one at the lower: "31286F 18123F", or one for both.</summary>
public readonly record struct Gradient(Colour Top, Colour Bottom)
{
    public static implicit operator Gradient(Colour colour) => new(colour, colour);

    /// <summary>Lighter above 1, darker below.</summary>
    public Gradient Lit(float light) => new(Top.Lit(light), Bottom.Lit(light));

    public static Gradient Parse(string text, IFormatProvider provider)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return parts.Length is 1 or 2 ? new Gradient(Colour.Parse(parts[0], provider), Colour.Parse(parts[^1], provider)) : throw new FormatException();
    }
}
