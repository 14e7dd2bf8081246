namespace Corvamere.Engine;

/// <summary>A whole texture, such as one that a camera draws. It fills the image's rectangle.</summary>
public sealed class TextureSprite(Texture texture) : Sprite
{
    /// <summary>Of its corners.</summary>
    public float Radius { get; init; }

    public override void Draw(Painter paint, in Box at, Image image) => paint.Picture(at, texture, new Vector4(0, 0, 1, 1), image.Tint.Top, Radius);
}
