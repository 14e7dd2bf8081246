namespace Quenvell.Game;

/// <summary>
/// The gravity wells in a frame. If there are too many, those nearest to the centre of the picture remain. The last ones are shallower, so that none appears
/// suddenly.
/// </summary>
internal sealed class GravityWells
{
    public const int Most = 32;

    /// <summary>Distance at which nothing is left of a well, relative to its reach.</summary>
    private const float Fading = 4;

    /// <summary>How the ground of a layer follows the wells. <c>Rendering/View.glsl</c> has the same numbers.</summary>
    private const float GroundSoft = 1.4f, MostSink = 13, HalfSink = 7.5f;

    /// <summary>x, z, reach and depth of each well, as the shaders read them.</summary>
    private readonly Vector4[] _points = new Vector4[Most + 1];
    private readonly float[] _distances = new float[Most + 1];

    /// <summary>The same wells for <see cref="SinkAt"/>, which is called thousands of times per frame and computes several wells at once.</summary>
    private readonly float[] _x = new float[Most], _z = new float[Most], _narrowness = new float[Most], _falls = new float[Most];

    private float _nearestLeftOut;
    private CameraView _view;
    private Vector3 _middle;

    public GravityWells() => Sinking = SinkAt;

    public int Count { get; private set; }

    public ReadOnlySpan<Vector4> Points => _points.AsSpan(0, Most);

    /// <summary>Returns how far the ground of a layer hangs down at a place.</summary>
    public Func<Vector3, float> Sinking { get; }

    public void Begin(in CameraView view)
    {
        Count = 0;
        _nearestLeftOut = float.PositiveInfinity;
        _view = view;
        _middle = view.FindMiddle() ?? view.Position;
    }

    public void Add(Vector3 place, float reach, float depth)
    {
        var ground = place.Flat();
        if (!_view.Sees(ground, reach * Fading)) return;
        _points[Count] = new Vector4(place.X, place.Z, reach, depth);
        _distances[Count] = Vector3.Distance(ground, _middle);
        if (++Count <= Most) return;
        Array.Sort(_distances, _points);
        _nearestLeftOut = Math.Min(_nearestLeftOut, _distances[--Count]);
    }

    /// <param name="lastStretch">Distance over which wells get shallower towards the nearest one that was left out.</param>
    public void End(float lastStretch)
    {
        for (var i = 0; i < Count; i++) _points[i].W *= Math.Min(1, (_nearestLeftOut - _distances[i]) / lastStretch);
        Array.Clear(_points, Count, _points.Length - Count);
        for (var i = 0; i < Most; i++)
        {
            var point = _points[i];
            var reach = _points[i].Z * GroundSoft;
            _x[i] = point.X;
            _z[i] = point.Y;
            _narrowness[i] = reach > 0 ? 0.9f / (reach * reach) : 0;
            _falls[i] = reach > 0 ? 0.55f * point.W : 0;
        }
    }

    private float SinkAt(Vector3 place)
    {
        var falls = Vector<float>.Zero;
        for (var i = 0; i < Count; i += Vector<float>.Count)
        {
            var x = new Vector<float>(_x, i) - new Vector<float>(place.X);
            var z = new Vector<float>(_z, i) - new Vector<float>(place.Z);
            var k = Vector<float>.One / (Vector<float>.One + (x * x + z * z) * new Vector<float>(_narrowness, i));
            falls += new Vector<float>(_falls, i) * k * k;
        }

        var fall = Vector.Sum(falls);
        return MostSink * fall / (fall + HalfSink);
    }
}
