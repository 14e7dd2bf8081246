namespace Corvamere.Engine;

/// <summary>
/// What a camera sees at one moment. The world has y up and x to the right of z; this is the only place that turns it
/// the way the graphics card counts. Points on the screen are pixels from its upper left corner.
/// </summary>
public readonly struct CameraView
{
    private const float Near = 1;
    private const float Far = 40_000;

    /// <summary>Of the way to the camera.</summary>
    private const float BroughtForward = 0.25f;

    private readonly Vector2 _slope;
    private readonly bool _flat;
    private readonly Func<Vector3, float>? _sinking;

    internal CameraView(Vector3 position, Quaternion rotation, float fieldOfView, float flatHeight, Vector2 screen, Func<Vector3, float>? sinking = null)
    {
        _sinking = sinking;
        Position = position;
        Right = Vector3.Transform(Vector3.UnitX, rotation);
        Up = Vector3.Transform(Vector3.UnitY, rotation);
        Forward = Vector3.Transform(Vector3.UnitZ, rotation);
        Screen = screen;
        _flat = flatHeight > 0;
        var up = _flat ? flatHeight / 2 : MathF.Tan(fieldOfView * MathF.PI / 360);
        _slope = new Vector2(up * screen.X / Math.Max(1, screen.Y), up);
        FromEye = Turning() * Projection();
    }

    public Vector3 Position { get; }

    public Vector3 Right { get; }

    public Vector3 Up { get; }

    public Vector3 Forward { get; }

    /// <summary>Width and height in pixels.</summary>
    public Vector2 Screen { get; }

    /// <summary>From the world to the graphics card's clip space.</summary>
    public Matrix4x4 Matrix => Matrix4x4.CreateTranslation(-Position) * FromEye;

    /// <summary>The same for places that are counted from <see cref="Position"/>.</summary>
    internal Matrix4x4 FromEye { get; }

    /// <summary>The same for what stands before its surroundings: it is so much nearer and smaller that it looks as it does where it is.</summary>
    internal Matrix4x4 Foremost => _flat ? FromEye : Matrix4x4.CreateScale(1 - BroughtForward) * FromEye;

    /// <summary>Whether anything is shown lower than it is.</summary>
    public bool Sinks => _sinking is not null;

    /// <summary>How far in front of the camera a point lies.</summary>
    public float Depth(Vector3 point) => Vector3.Dot(point - Position, Forward);

    /// <summary>Where a point of the world appears. Behind the camera it is mirrored: ask <see cref="Depth"/> first.</summary>
    public Vector2 ToScreen(Vector3 point) => ToPicture(Sunk(point));

    /// <summary>Where a point appears that is not lowered with the ground.</summary>
    public Vector2 ToPicture(Vector3 point)
    {
        var offset = point - Position;
        var scale = _flat ? 1 : Math.Max(1e-4f, MathF.Abs(Vector3.Dot(offset, Forward)));
        var x = Vector3.Dot(offset, Right) / (_slope.X * scale);
        var y = Vector3.Dot(offset, Up) / (_slope.Y * scale);
        return new Vector2(x + 1, 1 - y) / 2 * Screen;
    }

    /// <summary>Where a point is shown: lower, where the ground hangs down.</summary>
    public Vector3 Sunk(Vector3 point) => _sinking is null ? point : point with { Y = point.Y - _sinking(point) };

    /// <summary>The point of the world that appears there, so far in front of the camera.</summary>
    public Vector3 ToWorld(Vector2 point, float depth)
    {
        var ray = Ray(point);
        return ray.Origin + ray.Direction * ((depth - Vector3.Dot(ray.Origin - Position, Forward)) / Vector3.Dot(ray.Direction, Forward));
    }

    public Ray Ray(Vector2 point)
    {
        var spot = new Vector2(point.X / Screen.X * 2 - 1, 1 - point.Y / Screen.Y * 2) * _slope;
        var aside = Right * spot.X + Up * spot.Y;
        return _flat ? new Ray(Position + aside, Forward) : new Ray(Position, Vector3.Normalize(Forward + aside));
    }

    /// <summary>Whether any of a sphere may be in the picture.</summary>
    public bool Sees(Vector3 centre, float radius)
    {
        var offset = Sunk(centre) - Position;
        var depth = Vector3.Dot(offset, Forward);
        var reach = (_flat ? 1 : Math.Max(0, depth)) * _slope + new Vector2(_flat ? radius : radius * (1 + _slope.X));
        return depth > -radius && MathF.Abs(Vector3.Dot(offset, Right)) < reach.X && MathF.Abs(Vector3.Dot(offset, Up)) < reach.Y;
    }

    private Matrix4x4 Turning() => new(
        Right.X, Up.X, -Forward.X, 0,
        Right.Y, Up.Y, -Forward.Y, 0,
        Right.Z, Up.Z, -Forward.Z, 0,
        0, 0, 0, 1);

    private Matrix4x4 Projection() => _flat
        ? new Matrix4x4(
            1 / _slope.X, 0, 0, 0,
            0, 1 / _slope.Y, 0, 0,
            0, 0, -2 / (Far - Near), 0,
            0, 0, -(Far + Near) / (Far - Near), 1)
        : new Matrix4x4(
            1 / _slope.X, 0, 0, 0,
            0, 1 / _slope.Y, 0, 0,
            0, 0, -(Far + Near) / (Far - Near), -1,
            0, 0, -2 * Far * Near / (Far - Near), 0);
}
