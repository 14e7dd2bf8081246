namespace Corvamere.Engine;

/// <summary>A small picture for an <see cref="Image"/>. Content writes the name of a sign or a coloured icon of the <see cref="Atlas"/>.</summary>
public abstract class Sprite
{
    /// <summary>Draws the picture as large as the rectangle allows.</summary>
    public abstract void Draw(Painter paint, in Box at, Image image);

    public static Sprite Parse(string text, IFormatProvider provider) => new NamedSprite(text);
}
