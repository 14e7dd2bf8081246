namespace Corvamere.Engine;

/// <summary>A one-colour sign of the atlas, drawn in the image's tint.</summary>
public sealed class Sign(string name) : Sprite
{
    public string Name => name;

    public override void Draw(Painter paint, in Box at, Image image) =>
        paint.Sign(name, at.Centre, MathF.Min(at.Width, at.Height), image.Tint, image.Outline, image.OutlineColour);
}
