namespace Corvamere.Engine;

/// <summary>
/// What widgets lie on. On the screen it is scaled by the smaller of width / 1600 and height / 900, between 0.75 and 2, and keeps to the edges.
/// In the world it has the size and the place of its object; its buttons work there too.
/// </summary>
public sealed class Canvas : Widget
{
    /// <summary>With the game's usual camera a canvas in the world then has about the size that it has on the screen.</summary>
    private const float WorldUnit = 0.1f;

    /// <summary>No letters on the screen have fewer pixels, from ascent to descent, however small the window is within reason.</summary>
    private const float SmallestLetter = 14;

    private const float MostEnlarged = 17.5f;

    public Canvas() => Add(new CanvasMember());

    public CanvasPlace Place { get; set; }

    /// <summary>Higher ones lie on top. Canvases in the world lie below all of the screen.</summary>
    public int Order { get; set; }

    /// <summary>Canvases in the world: length of one canvas pixel.</summary>
    public float Unit { get; set; } = WorldUnit;

    /// <summary>Canvases in the world that face the camera: something to read, as large as on the screen from wherever it is seen.</summary>
    public bool IsLabel { get; set; }

    /// <summary>Canvases in the world: it can be seen while nothing else that is written there distracts from it.</summary>
    public bool IsHeadline { get; set; }

    /// <summary>Whoever pulls at what lies on it means the world. That goes for all canvases in the world.</summary>
    public bool IsAroundWorld { get => field || Place != CanvasPlace.Screen; set; }

    /// <summary>How much of the canvases below is out of sight, from 0 to 1.</summary>
    public float Cover { get; set; }

    /// <summary>What the canvases above leave of this one.</summary>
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

    /// <summary>What the smallest texts are set in. On a small screen they are larger beside everything else.</summary>
    internal float LeastSize => Place == CanvasPlace.Screen || IsLabel ? MathF.Min(SmallestLetter / ScaleFor(Screen), MostEnlarged) : 0;

    /// <summary>Where it is shown.</summary>
    internal Canvases? Home { get; set; }

    /// <summary>What the player saw of the world at the last tick.</summary>
    internal CameraView View { get; set; }

    private Vector2 Middle => (Pivot ?? new Vector2(0.5f)) * Area.Size;

    /// <summary>Pixels for each unit of the canvas on a screen of this size.</summary>
    public static float ScaleFor(Vector2 screen) => Math.Clamp(MathF.Min(screen.X / 1600, screen.Y / 900), 0.75f, 2);

    internal void Layout() => Arrange(new Box(Vector2.Zero, Place == CanvasPlace.Screen ? Screen / ScaleFor(Screen) : OwnSize(float.PositiveInfinity)));

    /// <summary>The point of the canvas that lies under a point of the screen, if the two meet.</summary>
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

    /// <summary>Where a point of the canvas appears, in pixels.</summary>
    internal Vector2 ToScreen(Vector2 point)
    {
        if (Place == CanvasPlace.Screen) return point * ScaleFor(Screen);
        var (centre, right, down) = Plane(WorldPose, View);
        var offset = point - Middle;
        return View.ToPicture(centre + right * offset.X + down * offset.Y);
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

    /// <summary>Its middle in the world, and how far one unit of the canvas reaches to the right and down.</summary>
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
