namespace Quenvell.Game;

/// <summary>The wells that a picture shows: of too many those nearest to where the camera looks. None appears or goes at once.</summary>
internal sealed class GravityWells
{
    public const int Most = 32;

    /// <summary>Nothing is left of a well that many reaches away.</summary>
    private const float Fading = 4;

    /// <summary>How the ground of a layer follows them, as in <c>Rendering/View.glsl</c>.</summary>
    private const float GroundSoft = 1.4f, MostSink = 13, HalfSink = 7.5f;

    /// <summary>x, z, reach and depth, as the shaders read them.</summary>
    private readonly Vector4[] _points = new Vector4[Most + 1];
    private readonly float[] _distances = new float[Most + 1];
    private float _nearestLeftOut;
    private CameraView _view;
    private Vector3 _middle;

    public GravityWells() => Sinking = SinkAt;

    public int Count { get; private set; }

    public ReadOnlySpan<Vector4> Points => _points.AsSpan(0, Most);

    /// <summary>How far the ground of a layer hangs down at a place.</summary>
    public Func<Vector3, float> Sinking { get; }

    public void Begin(in CameraView view)
    {
        (Count, _nearestLeftOut, _view) = (0, float.PositiveInfinity, view);
        _middle = new Ray(view.Position, view.Forward).AtHeight(0) ?? view.Position;
    }

    public void Add(Vector3 place, float reach, float depth)
    {
        var ground = place with { Y = 0 };
        if (!_view.Sees(ground, reach * Fading)) return;
        (_points[Count], _distances[Count]) = (new Vector4(place.X, place.Z, reach, depth), Vector3.Distance(ground, _middle));
        if (++Count <= Most) return;
        Array.Sort(_distances, _points);
        _nearestLeftOut = Math.Min(_nearestLeftOut, _distances[--Count]);
    }

    /// <param name="lastStretch">So near to one that had to be left out the others are shallower.</param>
    public void End(float lastStretch)
    {
        for (var i = 0; i < Count; i++) _points[i].W *= Math.Min(1, (_nearestLeftOut - _distances[i]) / lastStretch);
        Array.Clear(_points, Count, _points.Length - Count);
    }

    private float SinkAt(Vector3 place)
    {
        var fall = 0f;
        for (var i = 0; i < Count; i++)
        {
            var away = (new Vector2(place.X, place.Z) - new Vector2(_points[i].X, _points[i].Y)) / (_points[i].Z * GroundSoft);
            var k = 1 / (1 + away.LengthSquared() * 0.9f);
            fall += _points[i].W * 0.55f * k * k;
        }

        return MostSink * fall / (fall + HalfSink);
    }
}
