namespace Quenvell.Game;

/// <summary>
/// Draws clusters of stars that drift, go out and are replaced by others. All clusters show the same stars with different rotations, so that only one must be
/// computed.
/// </summary>
public sealed class StarClusterStarsMono
{
    private const float PrebakeStep = 0.1f;

    /// <summary>After a longer pause, the stars continue from where they were.</summary>
    private const float LongestStep = 0.5f;

    // Seconds in which a star lights up and goes out.
    private const float Dawn = 1.5f;
    private const float Dusk = 4;

    /// <summary>Additional brightness of a star while it lights up.</summary>
    private const float Flash = 2.5f;

    /// <summary>Stars larger than this have rays.</summary>
    private const float Bright = 7;

    private readonly StarClusterParticleSettings _settings;
    private readonly SeededRandom _random = new(29);
    private readonly Material _star;
    private readonly StarClusterParticle[] _particles;
    private int _lastParticleIndex;
    private float _spawnTimer;
    private double _time;

    public StarClusterStarsMono(StarClusterParticleSettings settings, RenderAssets assets)
    {
        _settings = settings;
        _star = assets.Material("Stars/FarStar");
        _particles = new StarClusterParticle[settings.BufferSize];
        for (var i = 0; i < _particles.Length; i++) _particles[i] = new StarClusterParticle();
        for (var seconds = 0f; seconds < settings.PrebakeDuration; seconds += PrebakeStep) Step(PrebakeStep);
    }

    public IReadOnlyList<StarClusterParticle> Particles => _particles;

    /// <param name="turn">Rotation of the cluster, in radians.</param>
    /// <param name="middle">Colour of the stars in the centre.</param>
    /// <param name="edge">Colour of the stars at the edge.</param>
    /// <param name="light">Brightness from 0 to 1.</param>
    public void Draw(Frame frame, Vector3 place, float radius, float turn, Vector3 middle, Vector3 edge, float light)
    {
        if (frame.Time != _time) Step(Math.Clamp((float)(frame.Time - _time), 0, LongestStep));
        _time = frame.Time;
        var (sin, cos) = MathF.SinCos(turn);
        var stars = frame.Instances(_star);
        for (var i = 0; i < _particles.Length; i++)
        {
            var star = _particles[i];
            var far = star.Position.Length();
            if (!star.Active || far >= 1) continue; // Stars begin in a cube, but a cluster is round.
            var at = star.Position * (far * radius); // Stars are denser near the centre.
            var shine = Math.Min(1, star.Elapsed / Dawn) * (1 + Flash * Math.Max(0, 1 - star.Elapsed / (2 * Dawn)));
            if (star.Mortal) shine *= Math.Min(1, (star.Lifetime - star.Elapsed) / Dusk);
            stars.Add(Instance.Sprite(
                place + new Vector3(at.X * cos - at.Z * sin, at.Y, at.X * sin + at.Z * cos), star.InitialSize, Vector3.Lerp(middle, edge, far),
                light * shine * Math.Min(1, 4 * (1 - far)), i, new Vector4(star.InitialSize > Bright ? 0.8f : 0.15f, 0, 0, 0)));
        }
    }

    internal void Step(float seconds)
    {
        _spawnTimer += seconds;
        for (; _spawnTimer >= 1 / _settings.SpawnRate; _spawnTimer -= 1 / _settings.SpawnRate) Spawn();
        foreach (var star in _particles) star.Step(seconds);
    }

    private void Spawn()
    {
        var lifetime = _random.Between(_settings.MinParticleLife, _settings.MaxParticleLife);
        var velocity = Between(_settings.MinStartVelocity, _settings.MaxStartVelocity);
        var position = Between(_settings.MinStartPosition, _settings.MaxStartPosition);
        var size = float.Lerp(_settings.MinParticleSize, _settings.MaxParticleSize, MathF.Pow(_random.Part(), 5)); // Few stars are large.
        _particles[_lastParticleIndex].Begin(lifetime, velocity, position, size);
        _lastParticleIndex = (_lastParticleIndex + 1) % _particles.Length;
    }

    private Vector3 Between(Vector3 low, Vector3 high) => new(_random.Between(low.X, high.X), _random.Between(low.Y, high.Y), _random.Between(low.Z, high.Z));
}
