namespace Corvamere.Engine;

/// <summary>The last picture of a widget that was switched off. It shrinks and fades.</summary>
internal sealed class Afterimage
{
    private const float Seconds = 0.14f;

    private readonly List<(Quad Quad, Texture? Picture)> _quads = [];
    private Vector2 _middle;
    private double _start;

    /// <summary>The canvas on which the picture is drawn. Null once that canvas is gone.</summary>
    public Canvas? Canvas { get; set; }

    public bool IsOver { get; private set; }

    /// <summary>Starts again with an empty picture, since finished afterimages are used again.</summary>
    public void Begin(Canvas canvas, Vector2 middle, double start)
    {
        (Canvas, _middle, _start) = (canvas, middle, start);
        IsOver = false;
        _quads.Clear();
    }

    public void Add(in Quad quad, Texture? picture) => _quads.Add((quad, picture));

    public void Draw(InterfacePicture into, double now)
    {
        var part = (float)Math.Max(0, now - _start) / Seconds;
        IsOver = part >= 1;
        if (IsOver) return;
        var gone = Ease.CubicIn.At(part);
        var scale = 1 - 0.1f * gone;
        foreach (var (quad, picture) in _quads)
        {
            var smaller = quad;
            smaller.Rect = new Vector4((new Vector2(quad.Rect.X, quad.Rect.Y) - _middle) * scale + _middle, quad.Rect.Z * scale, quad.Rect.W * scale);
            smaller.Shape = quad.Shape with { X = quad.Shape.X * scale };
            smaller.Fade(1 - gone);
            into.Add(smaller, (int)quad.Shape.W == (int)QuadKind.Picture ? picture : null);
        }
    }
}
