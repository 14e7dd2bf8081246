namespace Corvamere.Engine;

/// <summary>
/// Draws for a widget, in units of the widget from its upper left corner. Everything becomes a <see cref="Quad"/>, and later quads lie on top.
/// </summary>
public sealed partial class Painter(InterfacePicture picture, Atlas atlas, ILogger logger)
{
    internal PaintState State;

    /// <summary>Share of the current tick that has passed, for smooth motion between two ticks.</summary>
    public float Part { get; internal set; }

    /// <summary>Seconds for which the interface has been running at this frame.</summary>
    public double Time { get; internal set; }

    internal CameraView View { get; set; }

    internal long Frame { get; set; }

    internal int Count => picture.Quads.Length;

    public void Surface(in Box at, in Surface surface)
    {
        if (at.Width <= 0 || at.Height <= 0) return;
        var radius = MathF.Min(surface.Radius, MathF.Min(at.Width, at.Height) / 2);
        if (surface.Shadow.Z > 0) Soft(at.Moved(0, surface.Shadow.X), radius, Palette.Ink.WithAlpha(surface.Shadow.Z * State.Solidity), surface.Shadow.Y);
        if (surface.Glow.Alpha > 0) Soft(at, radius, surface.Glow, surface.GlowSoftness, addsLight: true, isOutside: true);
        var fill = surface.Fill.Faded(State.Solidity);
        if (fill.Top.Alpha == 0 && fill.Bottom.Alpha == 0 && surface.Border == 0) return;
        Add(at, new Quad
        {
            Shape = new Vector4(radius * State.Scale, surface.Border * State.Scale, 0, (float)QuadKind.Surface),
            Extra = new Vector4(surface.Sheen.X, surface.Sheen.Y * State.Scale, surface.EdgeFade, 0),
            Top = fill.Top, Bottom = fill.Bottom, Edge = surface.Edge,
        });
    }

    /// <summary>Draws a plain rounded rectangle.</summary>
    public void Fill(in Box at, float radius, Gradient fill) => Surface(at, new Surface { Radius = radius, Fill = fill });

    /// <summary>Draws a shadow, or a glow if <paramref name="addsLight"/> is true.</summary>
    public void Soft(in Box at, float radius, Colour colour, float softness, bool addsLight = false, bool isOutside = false) => Add(at, new Quad
    {
        Shape = new Vector4(MathF.Min(radius, MathF.Min(at.Width, at.Height) / 2) * State.Scale, 0, softness * State.Scale, (float)QuadKind.Soft),
        Extra = new Vector4(isOutside ? 1 : 0, addsLight ? 1 : 0, 0, 0),
        Top = colour,
    });

    /// <summary>Draws a part of a ring with round ends. Start and length are in turns, clockwise from the top.</summary>
    public void Arc(Vector2 centre, float radius, float thickness, float start, float length, Colour from, Colour to)
    {
        if (length <= 0) return;
        Add(Box.Around(centre, radius * 2, radius * 2), new Quad
        {
            Shape = new Vector4(0, 0, 0, (float)QuadKind.Arc),
            Extra = new Vector4(start - MathF.Floor(start), MathF.Min(1, length), thickness * State.Scale, 0),
            Top = from, Bottom = to,
        });
    }

    /// <summary>Draws a part of a texture: left, top, right and bottom, from 0 to 1.</summary>
    public void Picture(in Box at, Texture texture, Vector4 part, Colour tint, float radius = 0) => Add(at, new Quad
    {
        Shape = new Vector4(MathF.Min(radius, MathF.Min(at.Width, at.Height) / 2) * State.Scale, 0, 0, (float)QuadKind.Picture),
        Extra = part,
        Top = tint,
    }, texture);

    /// <summary>Moves everything that is drawn next, the widget's children included.</summary>
    public void Shift(float x, float y) => State.Origin += new Vector2(x, y) * State.Scale;

    /// <summary>Makes everything that is drawn next more transparent, the widget's children included.</summary>
    public void Fade(float alpha) => State.Alpha *= alpha;

    /// <summary>Moves, fades and scales (about the middle) everything that is drawn next.</summary>
    internal void Enter(in Box at, in Pose pose, float alpha)
    {
        var scale = pose.Scale.X;
        var corner = at.Position + new Vector2(pose.Position.X, pose.Position.Y) + at.Size * (1 - scale) / 2;
        State.Origin += corner * State.Scale;
        State.Scale *= scale;
        State.Alpha *= alpha;
        if (pose.Rotation.IsIdentity) return;
        var middle = new Vector3(State.Origin + at.Size * State.Scale / 2, 0);
        var turned = Matrix4x4.CreateTranslation(-middle) * Matrix4x4.CreateFromQuaternion(pose.Rotation) * Matrix4x4.CreateTranslation(middle);
        State.Space = picture.AddSpace(turned * picture.SpaceOf(State.Space), State.Space);
        State.Clip = Box.Everywhere;
        State.Softness = default;
    }

    /// <summary>Adds a plane in the world for what is drawn next. Returns its number, or 0 (the screen) if there is no room.</summary>
    internal int AddSpace(in Matrix4x4 space) => picture.AddSpace(space, 0);

    internal void Report(Widget widget, Exception exception) =>
        logger.LogError(exception, "{Widget} '{Name}' cannot be drawn.", widget.GetType().Name, widget.Name);

    /// <summary>Cuts off what is drawn next at a rectangle. The softness is the width of the strip that fades at each side.</summary>
    internal void Cut(in Box at, Vector4 softness = default)
    {
        var outer = State.Clip;
        var inner = Placed(at);
        var soft = softness * State.Scale;
        var wasSoft = State.Softness;
        State.Clip = outer.Common(inner);
        State.Softness = new Vector4(
            inner.X > outer.X ? soft.X : wasSoft.X,
            inner.Y > outer.Y ? soft.Y : wasSoft.Y,
            inner.Right < outer.Right ? soft.Z : wasSoft.Z,
            inner.Bottom < outer.Bottom ? soft.W : wasSoft.W);
    }

    private Box Placed(in Box at) => new(State.Origin + at.Position * State.Scale, at.Size * State.Scale);

    private void Add(in Box at, Quad quad, Texture? texture = null)
    {
        var placed = Placed(at);
        if (MayBeSeen(placed, quad.Shape.Z)) AddPlaced(placed, ref quad, texture);
    }

    /// <summary>Whether any part of a rectangle may be visible, soft edges and outlines included.</summary>
    private bool MayBeSeen(in Box placed, float softness)
    {
        var reach = softness + 2;
        var clip = State.Clip;
        return placed.X < clip.Right + reach && placed.Right > clip.X - reach && placed.Y < clip.Bottom + reach && placed.Bottom > clip.Y - reach;
    }

    private void AddPlaced(in Box placed, ref Quad quad, Texture? texture = null)
    {
        quad.Rect = new Vector4(placed.X, placed.Y, placed.Width, placed.Height);
        quad.Clip = new Vector4(State.Clip.X, State.Clip.Y, State.Clip.Right, State.Clip.Bottom);
        quad.Softness = Colour.Pack(State.Softness);
        quad.Space = State.Space;
        if (State.Alpha < 1) quad.Fade(State.Alpha);
        picture.Add(quad, texture);
    }
}
