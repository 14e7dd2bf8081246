namespace Corvamere.Engine;

/// <summary>A rounded surface with a border, a sheen, a shadow and a glow. Styles define its usual looks.</summary>
public class Panel : Widget
{
    private Surface _surface;

    public Panel() => CatchesPointer = true;

    public ref Surface Surface => ref _surface;

    public float Radius { get => _surface.Radius; set => _surface.Radius = value; }

    public Gradient Fill { get => _surface.Fill; set => _surface.Fill = value; }

    public float Border { get => _surface.Border; set => _surface.Border = value; }

    public Colour Edge { get => _surface.Edge; set => _surface.Edge = value; }

    public float EdgeFade { get => _surface.EdgeFade; set => _surface.EdgeFade = value; }

    public Vector2 Sheen { get => _surface.Sheen; set => _surface.Sheen = value; }

    public Vector3 Shadow { get => _surface.Shadow; set => _surface.Shadow = value; }

    public Colour Glow { get => _surface.Glow; set => _surface.Glow = value; }

    public float GlowSoftness { get => _surface.GlowSoftness; set => _surface.GlowSoftness = value; }

    protected override void Draw(Painter paint) => paint.Surface(Area, _surface);
}
