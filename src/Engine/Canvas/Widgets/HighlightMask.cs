namespace Corvamere.Engine;

/// <summary>Darkens the screen but for one widget, and lets the pointer through only there. Belongs on a canvas above all others.</summary>
public class HighlightMask : Widget
{
    private const float Room = 8;
    private const float BeyondTheScreen = 4000;

    public HighlightMask() => (CatchesPointer, Anchor) = (true, Anchor.Fill);

    /// <summary>What stays bright, and can be used even if all around it is locked. Without one everything is dark, and nothing can be pressed.</summary>
    public Widget? Target
    {
        get;
        set
        {
            field?.IsLit = false;
            field = value;
            value?.IsLit = true;
        }
    }

    /// <summary>Of the bright place; by default that of the target, if it is a panel.</summary>
    public float? Radius { get; set; }

    public Colour Veil { get; set; } = Palette.Ink.WithAlpha(0.72f);

    /// <summary>The bright place, in the mask's own units.</summary>
    public Box Hole
    {
        get
        {
            if (Target is not { ActiveInTree: true } target || Canvas is not { } canvas) return default;
            var (scale, box) = (Engine.Canvas.ScaleFor(canvas.Screen), target.ScreenBox);
            return new Box(box.Position / scale, box.Size / scale).Inset(-Room);
        }
    }

    protected override bool Contains(Vector2 point) => !Hole.Contains(point);

    protected override void Draw(Painter paint)
    {
        var hole = Hole;
        if (hole.Width <= 0)
        {
            paint.Fill(Area, 0, Veil);
            return;
        }

        // The border of a rectangle without a filling leaves the hole, with its round corners.
        var radius = MathF.Min((Radius ?? (Target as Panel)?.Radius ?? 16) + Room, MathF.Min(hole.Width, hole.Height) / 2);
        paint.Surface(hole.Inset(-BeyondTheScreen), new Surface { Radius = radius + BeyondTheScreen, Border = BeyondTheScreen, Edge = Veil });
        paint.Surface(hole, new Surface { Radius = radius, Border = 2.5f, Edge = Palette.Gold, Glow = Palette.Gold.WithAlpha(0.35f), GlowSoftness = 16 });
    }
}
