namespace Corvamere.Engine;

/// <summary>A sign of the atlas, drawn in the image's tint, or a coloured icon.</summary>
public sealed class NamedSprite(string name) : Sprite
{
    public string Name => name;

    public override void Draw(Painter paint, in Box at, Image image)
    {
        var side = MathF.Min(at.Width, at.Height);
        if (!paint.Icon(name, at.Centre, side, image.Tint.Top)) paint.Sign(name, at.Centre, side, image.Tint, image.Outline, image.OutlineColour);
    }
}
