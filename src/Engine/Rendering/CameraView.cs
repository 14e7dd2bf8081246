namespace Corvamere.Engine;

/// <summary>
/// What a camera sees at one moment. In the world, y points up and x to the right of z; only this type converts that to the coordinates of the graphics card.
/// Points on the screen are in pixels from the upper left corner.
/// </summary>
public readonly struct CameraView
{
    private const float Near = 1;
    private const float Far = 80_000;

    /// <summary>Share of the distance by which <see cref="Foremost"/> moves things towards the camera.</summary>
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
    }

    public Vector3 Position { get; }

    public Vector3 Right { get; }

    public Vector3 Up { get; }

    public Vector3 Forward { get; }

    public Vector2 Screen { get; }

    /// <summary>Converts positions in the world to the graphics card's clip space.</summary>
    public Matrix4x4 Matrix => Matrix4x4.CreateTranslation(-Position) * FromEye;

    /// <summary>Like <see cref="Matrix"/>, but for positions relative to <see cref="Position"/>.</summary>
    internal Matrix4x4 FromEye => Turning() * Projection();

    /// <summary>
    /// Like <see cref="FromEye"/>, but moves things nearer and makes them smaller, so that they look the same and aren't hidden by their surroundings.
    /// </summary>
    internal Matrix4x4 Foremost => _flat ? FromEye : Matrix4x4.CreateScale(1 - BroughtForward) * FromEye;

    /// <summary>Whether things may be drawn below their true height.</summary>
    public bool Sinks => _sinking is not null;

    /// <summary>Returns the distance of a point in front of the camera, along its direction.</summary>
    public float Depth(Vector3 point) => Vector3.Dot(point - Position, Forward);

    /// <summary>Returns where a point of the world appears. Points behind the camera are mirrored, so check <see cref="Depth"/> first.</summary>
    public Vector2 ToScreen(Vector3 point) => ToPicture(Sunk(point));

    /// <summary>Returns where a point appears if it isn't lowered with the ground.</summary>
    public Vector2 ToPicture(Vector3 point)
    {
        var offset = point - Position;
        var scale = _flat ? 1 : Math.Max(1e-4f, MathF.Abs(Vector3.Dot(offset, Forward)));
        var x = Vector3.Dot(offset, Right) / (_slope.X * scale);
        var y = Vector3.Dot(offset, Up) / (_slope.Y * scale);
        return new Vector2(x + 1, 1 - y) / 2 * Screen;
    }

    /// <summary>Returns the point at which the camera shows another one, which may be lower.</summary>
    public Vector3 Sunk(Vector3 point) => _sinking is null ? point : point with { Y = point.Y - _sinking(point) };

    /// <summary>Returns the point of the world that appears at a point of the screen, at this distance in front of the camera.</summary>
    public Vector3 ToWorld(Vector2 point, float depth)
    {
        var ray = Ray(point);
        return ray.Origin + ray.Direction * ((depth - Vector3.Dot(ray.Origin - Position, Forward)) / Vector3.Dot(ray.Direction, Forward));
    }

    /// <summary>Returns the point of this height in the middle of the picture, or null if the camera doesn't look there.</summary>
    public Vector3? FindMiddle(float height = 0) => new Ray(Position, Forward).AtHeight(height);

    public Ray Ray(Vector2 point)
    {
        var spot = new Vector2(point.X / Screen.X * 2 - 1, 1 - point.Y / Screen.Y * 2) * _slope;
        var aside = Right * spot.X + Up * spot.Y;
        return _flat ? new Ray(Position + aside, Forward) : new Ray(Position, Vector3.Normalize(Forward + aside));
    }

    /// <summary>Returns whether any part of a sphere may be visible.</summary>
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
