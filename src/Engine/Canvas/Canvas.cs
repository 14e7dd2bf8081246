namespace Corvamere.Engine;

/// <summary>
/// The root of a tree of widgets. On the screen, a canvas is scaled by the smaller of width / 1600 and height / 900, between 0.75 and 2. In the world, a canvas
/// has the size and the place of its object, and its buttons work there too.
/// </summary>
public sealed class Canvas : Widget
{
    /// <summary>Default length of a canvas pixel in the world. Seen by the usual camera, the canvas is then about as large as on the screen.</summary>
    private const float WorldUnit = 0.1f;

    /// <summary>Least height of letters on the screen in pixels, from ascent to descent.</summary>
    private const float SmallestLetter = 14;

    public Canvas() => Add(new CanvasMember());

    public CanvasPlace Place { get; set; }

    /// <summary>Canvases with a higher order lie on top. Canvases in the world always lie below those on the screen.</summary>
    public int Order { get; set; }

    /// <summary>Length of a canvas pixel in the world.</summary>
    public float Unit { get; set; } = WorldUnit;

    /// <summary>For canvases in the world that face the camera: whether the canvas is as large as on the screen from any distance.</summary>
    public bool IsLabel { get; set; }

    /// <summary>How strongly this canvas hides the canvases below it, from 0 to 1.</summary>
    public float Cover { get; set; }

    /// <summary>Opacity that the canvases above leave to this one.</summary>
    internal float Uncovered { get; set; } = 1;

    internal Vector2 Screen
    {
        get;
        set
        {
            var before = LeastSize;
            field = value;
            if (LeastSize != before) MeasureTexts(this);
        }
    } = new(1600, 900);

    /// <summary>The smallest font size on this canvas. On a small screen this size is larger compared with everything else.</summary>
    internal float LeastSize => Place == CanvasPlace.Screen || IsLabel ? SmallestLetter / ScaleFor(Screen) : 0;

    /// <summary>The collection to which the canvas was last added.</summary>
    internal Canvases? Home { get; set; }

    /// <summary>The camera's view at the last tick.</summary>
    internal CameraView View { get; set; }

    private Vector2 Middle => (Pivot ?? new Vector2(0.5f)) * Area.Size;

    /// <summary>Returns the number of pixels per unit of the canvas on a screen of this size.</summary>
    public static float ScaleFor(Vector2 screen) => Math.Clamp(MathF.Min(screen.X / 1600, screen.Y / 900), 0.75f, 2);

    internal void Layout() => Arrange(new Box(Vector2.Zero, Place == CanvasPlace.Screen ? Screen / ScaleFor(Screen) : OwnSize(float.PositiveInfinity)));

    /// <summary>Returns the point of the canvas below a point of the screen, or null if there is none.</summary>
    internal Vector2? FromScreen(Vector2 point)
    {
        if (Place == CanvasPlace.Screen) return point / ScaleFor(Screen);
        if (View.Screen.Y <= 0) return null;
        var (centre, right, down) = Plane(WorldPose, View);
        var ray = View.Ray(point);
        var normal = Vector3.Cross(right, down);
        var way = Vector3.Dot(centre - ray.Origin, normal) / Vector3.Dot(ray.Direction, normal);
        if (!float.IsFinite(way) || way <= 0) return null;
        var offset = ray.Origin + ray.Direction * way - centre;
        return new Vector2(Vector3.Dot(offset, right) / right.LengthSquared(), Vector3.Dot(offset, down) / down.LengthSquared()) + Middle;
    }

    /// <summary>Converts two corners of an area of the canvas to pixels of the screen.</summary>
    internal (Vector2 From, Vector2 To) ToScreen(Vector2 from, Vector2 to)
    {
        if (Place == CanvasPlace.Screen) return (from * ScaleFor(Screen), to * ScaleFor(Screen));
        var view = View;
        var middle = Middle;
        var (centre, right, down) = Plane(WorldPose, view);
        return (At(from - middle), At(to - middle));

        Vector2 At(Vector2 offset) => view.ToPicture(centre + right * offset.X + down * offset.Y);
    }

    internal override void Render(Painter paint)
    {
        if (Alpha * Uncovered <= 0) return;
        Layout();
        var state = new PaintState(Vector2.Zero, ScaleFor(Screen), Alpha * Uncovered, new Box(Vector2.Zero, Screen), 0);
        if (Place != CanvasPlace.Screen)
        {
            var view = paint.View;
            var pose = DrawnPose(paint.Part);
            var (centre, right, down) = Plane(pose, view);
            if (!view.Sees(pose.Position, Area.Size.Length() * right.Length())) return;
            state = Place == CanvasPlace.Ground
                ? state with { Scale = 1, Origin = -Middle, Clip = Box.Everywhere, Space = paint.AddSpace(Flat(centre, right, down) * view.Matrix) }
                : Facing(state, view, centre, right);
        }

        paint.State = state;
        RenderContent(paint);
    }

    private static void MeasureTexts(SceneObject from)
    {
        for (var i = 0; i < from.Children.Count; i++)
        {
            if (from.Children[i] is Label label) label.MeasureAnew();
            MeasureTexts(from.Children[i]);
        }
    }

    private PaintState Facing(in PaintState state, in CameraView view, Vector3 centre, Vector3 right)
    {
        var middle = view.ToPicture(centre);
        var scale = view.ToPicture(centre + right).X - middle.X;
        var origin = middle - Middle * scale;
        return state with { Scale = scale, Origin = IsLabel ? new Vector2(MathF.Round(origin.X), MathF.Round(origin.Y)) : origin };
    }

    /// <summary>Returns the middle of the canvas in the world, and the world vectors that lead one canvas unit to the right and down.</summary>
    private (Vector3 Centre, Vector3 Right, Vector3 Down) Plane(in Pose pose, in CameraView view)
    {
        var centre = view.Sunk(pose.Position);
        var unit = (IsLabel ? ScaleFor(Screen) / (view.ToPicture(centre + view.Right) - view.ToPicture(centre)).Length() : Unit) * pose.Scale.X;
        return Place == CanvasPlace.Facing
            ? (centre, view.Right * unit, -view.Up * unit)
            : (centre, Vector3.Transform(Vector3.UnitX, pose.Rotation) * unit, Vector3.Transform(-Vector3.UnitZ, pose.Rotation) * unit);
    }

    private static Matrix4x4 Flat(Vector3 centre, Vector3 right, Vector3 down) => new(
        right.X, right.Y, right.Z, 0,
        down.X, down.Y, down.Z, 0,
        0, 0, 0, 0,
        centre.X, centre.Y, centre.Z, 1);
}
