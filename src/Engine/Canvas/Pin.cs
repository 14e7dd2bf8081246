namespace Corvamere.Engine;

/// <summary>
/// Keeps its widget over a point of the world. The widget's own layout, measured from the upper left corner of the canvas, is added to that point.
/// </summary>
public sealed class Pin : SceneComponent
{
    private static readonly Vector3 OutOfSight = new(-100_000, 0, 0);

    [Service] private readonly Canvases _canvases = null!;

    private bool _isSeen;

    /// <summary>The point in the world. Null hides the widget.</summary>
    public Vector3? Point { get; set; }

    /// <summary>Distance of the widget above the point, as a share of the screen's height.</summary>
    public float Rise { get; set; }

    /// <summary>
    /// Keeps the whole widget on the screen, at these distances from its edges. If it is too wide for that, it shrinks. Null lets it leave the screen.
    /// </summary>
    public Edges? Inside { get; set; }

    /// <summary>The widget's scale where there is room.</summary>
    public float Scale { get; set; } = 1;

    protected override void Enabled()
    {
        _isSeen = false;
        _canvases.Add(this);
    }

    protected override void Disabled() => _canvases.Remove(this);

    /// <summary>Called after the camera has moved in this tick.</summary>
    internal void Follow(in CameraView view)
    {
        var isSeen = Point is { } point && view.Screen.Y > 0 && view.Depth(point) > 0;
        var scale = Canvas.ScaleFor(view.Screen);
        var place = isSeen ? new Vector3(view.ToScreen(Point!.Value) / scale, 0) : OutOfSight;
        place.Y -= Rise * view.Screen.Y / scale;
        if (isSeen && Inside is { } sides) place = KeepInside(place, sides, view.Screen / scale);
        if (isSeen && _isSeen) Object.Position = place;
        else Object.Jump(place);
        _isSeen = isSeen;
    }

    private Vector3 KeepInside(Vector3 place, Edges sides, Vector2 screen)
    {
        var full = ((Widget)Object).Box;
        var fit = MathF.Min(1, (screen.X - sides.Left - sides.Right) / full.Width);
        var box = Box.Around(full.Centre, full.Width * fit, full.Height * fit);
        Object.Scale = new Vector3(fit * Scale);
        return new Vector3(
            Math.Clamp(place.X, sides.Left - box.X, Math.Max(sides.Left - box.X, screen.X - sides.Right - box.Right)),
            Math.Clamp(place.Y, sides.Top - box.Y, Math.Max(sides.Top - box.Y, screen.Y - sides.Bottom - box.Bottom)),
            0);
    }
}
