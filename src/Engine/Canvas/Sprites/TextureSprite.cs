namespace Corvamere.Engine;

/// <summary>A whole texture, such as the picture of a camera. It fills the image's rectangle.</summary>
public sealed class TextureSprite(Texture texture) : Sprite
{
    public float Radius { get; init; }

    public override void Draw(Painter paint, in Box at, Image image) => paint.Picture(at, texture, new Vector4(0, 0, 1, 1), image.Tint.Top, Radius);
}
