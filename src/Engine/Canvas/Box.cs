namespace Corvamere.Engine;

/// <summary>An upright rectangle of the interface. x runs to the right, y down.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    /// <summary>A box that is large enough to contain everything, so that clipping has no effect.</summary>
    public static readonly Box Everywhere = new(-1e6f, -1e6f, 2e6f, 2e6f);

    public Box(Vector2 position, Vector2 size) : this(position.X, position.Y, size.X, size.Y)
    {
    }

    public Vector2 Position => new(X, Y);

    public Vector2 Size => new(Width, Height);

    public float Right => X + Width;

    public float Bottom => Y + Height;

    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < Right && point.Y < Bottom;

    /// <summary>Whether the other box lies completely inside this one.</summary>
    public bool Contains(in Box other) => other.X >= X && other.Y >= Y && other.Right <= Right && other.Bottom <= Bottom;

    /// <summary>Returns the intersection of both boxes. Its width or height is 0 if the boxes don't meet.</summary>
    public Box Common(in Box other)
    {
        var (x, y) = (MathF.Max(X, other.X), MathF.Max(Y, other.Y));
        return new Box(x, y, MathF.Max(0, MathF.Min(Right, other.Right) - x), MathF.Max(0, MathF.Min(Bottom, other.Bottom) - y));
    }

    public bool Meets(in Box other) => Common(other) is { Width: > 0, Height: > 0 };

    /// <summary>Returns the box made smaller by this distance on each side.</summary>
    public Box Inset(float by) => new(X + by, Y + by, Width - 2 * by, Height - 2 * by);

    public Box Moved(float x, float y) => this with { X = X + x, Y = Y + y };

    public static Box Around(Vector2 centre, float width, float height) => new(centre.X - width / 2, centre.Y - height / 2, width, height);
}
