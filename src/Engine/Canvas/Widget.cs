namespace Corvamere.Engine;

/// <summary>
/// A rectangle of the interface. Sizes are pixels on a canvas of 1600 x 900; x runs to the right, y down. <see cref="SceneObject.Position"/>,
/// <see cref="SceneObject.Scale"/> (its x, about the middle) and <see cref="SceneObject.Rotation"/> are added to the layout without changing it, so they are
/// cheap and suit animations.
/// </summary>
public partial class Widget : SceneObject
{
    /// <summary>Opacity of the widget and its children, from 0 to 1.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Opacity of the surfaces of the widget and its children, from 0 to 1. Without them, borders, texts and pictures stay, as on glass.</summary>
    public float Solidity { get; set; } = 1;

    /// <summary>Whether the parts of its children that lie outside the widget are cut off.</summary>
    public bool Clips { get; set; }

    /// <summary>
    /// Whether the widget keeps presses from what lies behind. By default panels and widgets that can be pressed do so; plain rectangles, texts and images
    /// don't.
    /// </summary>
    public bool CatchesPointer { get; set; }

    /// <summary>Whether the widget and its children can be pressed. If not, the widget still keeps presses from what lies behind.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>The canvas that contains the widget, or null.</summary>
    public Canvas? Canvas
    {
        get
        {
            SceneObject? at = this;
            while (at is not null and not Engine.Canvas) at = at.Parent;
            return at as Canvas;
        }
    }

    /// <summary>The area in which the children are visible if the widget <see cref="Clips"/>.</summary>
    protected virtual Box Opening => Area;

    /// <summary>Width of the strip in which the children fade at each side of the opening: left, top, right, bottom.</summary>
    protected virtual Vector4 Softness => Vector4.Zero;

    /// <summary>Draws the widget itself, below its children. Its rectangle is <see cref="Area"/>.</summary>
    protected virtual void Draw(Painter paint) { }

    protected virtual void DrawOver(Painter paint) { }

    /// <summary>Called in every tick while the widget is shown, if the widget has a <see cref="Ticker"/>.</summary>
    protected internal virtual void Tick() { }

    internal virtual void Render(Painter paint)
    {
        if (!Active || Alpha <= 0) return;
        var before = paint.State;
        paint.Enter(Box, DrawnLocalPose(paint.Part), Alpha);
        paint.State.Solidity *= Solidity;
        try
        {
            if (Entrance == Entrance.None) RenderContent(paint);
            else RenderEntering(paint);
        }
        catch (Exception exception)
        {
            // The player can continue without this widget, but not without the whole interface.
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
        paint.State.Clip = whole;
        paint.State.Softness = softness;
        DrawOver(paint);
    }
}
