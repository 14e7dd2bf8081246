namespace Corvamere.Engine;

/// <summary>Darkens the screen except for one widget, and takes all presses beside it. Belongs on a canvas above all others.</summary>
public class HighlightMask : Widget
{
    private const float Room = 8;
    private const float BeyondTheScreen = 4000;

    public HighlightMask() => (CatchesPointer, Anchor) = (true, Anchor.Fill);

    /// <summary>
    /// The widget that stays bright and can be used, even if everything around it is locked. Without one the whole screen is dark.
    /// </summary>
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

    public Colour Veil { get; set; } = Palette.Ink.WithAlpha(0.72f);

    /// <summary>The bright place, in units of the mask.</summary>
    public Box Hole => PlaceOf(Target) is { Width: > 0 } place ? place.Inset(-Room) : default;

    /// <summary>Returns the widget's place in units of the mask, or an empty box if the widget isn't shown.</summary>
    public Box PlaceOf(Widget? widget)
    {
        if (widget is not { ActiveInTree: true } || Canvas is not { } canvas) return default;
        var scale = Engine.Canvas.ScaleFor(canvas.Screen);
        var box = widget.ScreenBox;
        return new Box(box.Position / scale, box.Size / scale);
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

        var radius = MathF.Min(RadiusOf(Target) + Room, MathF.Min(hole.Width, hole.Height) / 2);
        DarkenAround(paint, hole, radius);
        paint.Surface(hole, new Surface { Radius = radius, Border = 2.5f, Edge = Palette.Gold, Glow = Palette.Gold.WithAlpha(0.35f), GlowSoftness = 16 });
    }

    private static float RadiusOf(Widget? widget) => (widget as Panel)?.Radius ?? 16;

    /// <summary>The thick border of a rectangle without a filling leaves a hole with round corners.</summary>
    private void DarkenAround(Painter paint, in Box bright, float radius) =>
        paint.Surface(bright.Inset(-BeyondTheScreen), new Surface { Radius = radius + BeyondTheScreen, Border = BeyondTheScreen, Edge = Veil });
}
