namespace Corvamere.Engine;

/// <summary>
/// A rectangle of the interface. Sizes are pixels on a canvas of 1600 x 900; x runs to the right, y down.
/// <see cref="SceneObject.Position"/>, <see cref="SceneObject.Scale"/> (its x, about the middle) and
/// <see cref="SceneObject.Rotation"/> move it on top of its layout and cost none: they are for motion.
/// </summary>
public partial class Widget : SceneObject
{
    /// <summary>Shown and all above it shown to this share.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Cuts off what its children draw beyond it.</summary>
    public bool Clips { get; set; }

    /// <summary>Nothing behind it is pressed. Panels and all that can be pressed do so; plain rectangles, texts and images do not.</summary>
    public bool CatchesPointer { get; set; }

    /// <summary>Off, nothing in it can be pressed, though it still keeps presses from what lies behind.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>The canvas that it is on.</summary>
    public Canvas? Canvas
    {
        get
        {
            SceneObject? at = this;
            while (at is not null and not Engine.Canvas) at = at.Parent;
            return at as Canvas;
        }
    }

    /// <summary>What of its children can be seen if it <see cref="Clips"/>.</summary>
    protected virtual Box Opening => Area;

    /// <summary>From how far before each side of the opening its children fade: left, top, right, bottom.</summary>
    protected virtual Vector4 Softness => Vector4.Zero;

    /// <summary>Draws the widget itself, before its children; <see cref="Area"/> is its own rectangle.</summary>
    protected virtual void Draw(Painter paint) { }

    /// <summary>Draws what lies on top of the children.</summary>
    protected virtual void DrawOver(Painter paint) { }

    /// <summary>Once a tick while it is shown, for widgets that have a <see cref="Ticker"/>.</summary>
    protected internal virtual void Tick() { }

    internal virtual void Render(Painter paint)
    {
        if (!Active || Alpha <= 0) return;
        var before = paint.State;
        paint.Enter(Box, DrawnLocalPose(paint.Part), Alpha);
        try
        {
            if (Entrance == Entrance.None) RenderContent(paint);
            else RenderEntering(paint);
        }
        catch (Exception exception)
        {
            // Without it the player can go on; without the whole interface he can't.
            paint.Report(this, exception);
        }

        paint.State = before;
    }

    internal void RenderContent(Painter paint)
    {
        Draw(paint);
        var (whole, softness) = (paint.State.Clip, paint.State.Softness);
        if (Clips) paint.Cut(Opening, Softness);
        for (var i = 0; i < Children.Count; i++) (Children[i] as Widget)?.Render(paint);
        (paint.State.Clip, paint.State.Softness) = (whole, softness);
        DrawOver(paint);
    }
}
