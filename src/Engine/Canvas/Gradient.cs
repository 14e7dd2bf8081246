namespace Corvamere.Engine;

/// <summary>A gradient from top to bottom. Content writes the upper and the lower colour, such as "31286F 18123F", or one colour for both.</summary>
public readonly record struct Gradient(Colour Top, Colour Bottom)
{
    public static implicit operator Gradient(Colour colour) => new(colour, colour);

    /// <summary>Returns a lighter gradient if the factor is above 1, and a darker one below.</summary>
    public Gradient Lit(float light) => new(Top.Lit(light), Bottom.Lit(light));

    /// <summary>Returns a more transparent gradient, with this share of the opacity.</summary>
    public Gradient Faded(float share) => new(Top.WithAlpha(Top.Alpha * share), Bottom.WithAlpha(Bottom.Alpha * share));

    public static Gradient Parse(string text, IFormatProvider provider)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return parts.Length is 1 or 2 ? new Gradient(Colour.Parse(parts[0], provider), Colour.Parse(parts[^1], provider)) : throw new FormatException();
    }
}
