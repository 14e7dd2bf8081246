namespace Corvamere.Engine;

/// <summary>The last picture of something that was switched off, which fades while it shrinks.</summary>
internal sealed class Afterimage(Canvas canvas, (Quad Quad, Texture? Picture)[] quads, Vector2 middle, double start)
{
    private const float Seconds = 0.14f;

    public Canvas Canvas => canvas;

    public bool IsOver { get; private set; }

    public void Draw(InterfacePicture into, double now)
    {
        var part = (float)Math.Max(0, now - start) / Seconds;
        IsOver = part >= 1;
        if (IsOver) return;
        var gone = Ease.CubicIn.At(part);
        var scale = 1 - 0.06f * gone;
        foreach (var (quad, picture) in quads)
        {
            var smaller = quad;
            smaller.Rect = new Vector4((new Vector2(quad.Rect.X, quad.Rect.Y) - middle) * scale + middle, quad.Rect.Z * scale, quad.Rect.W * scale);
            smaller.Shape = quad.Shape with { X = quad.Shape.X * scale };
            smaller.Fade(1 - gone);
            into.Add(smaller, (int)quad.Shape.W == (int)QuadKind.Picture ? picture : null);
        }
    }
}
