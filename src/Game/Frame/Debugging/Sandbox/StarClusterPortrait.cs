namespace Quenvell.UI;

/// <summary>A cloud of stars that drift and fade. Each new star replaces the oldest.</summary>
public sealed class StarClusterPortrait : Portrait
{
    private const int BufferSize = 160;
    private const float SpawnRate = 30;
    private const float PrebakeDuration = 6;
    private const float PrebakeStep = 0.1f;
    private const float Reach = 9;

    private readonly (Vector3 Position, Vector3 Velocity, float Size, float Elapsed, float Lifetime)[] _stars =
        new (Vector3, Vector3, float, float, float)[BufferSize];
    private SeededRandom _random = null!;
    private GameTime _time = null!;
    private Material _star = null!;
    private int _next;
    private float _spawnTimer;

    public StarClusterPortrait() => Distance = 70;

    public void Init(RenderAssets assets, SeededRandom random, GameTime time)
    {
        _star = assets.Material("Stars/FarStar");
        _random = random;
        _time = time;
    }

    public override void Draw(Frame frame)
    {
        foreach (var star in _stars)
        {
            if (star.Elapsed >= star.Lifetime) continue;
            var shine = MathF.Sin(MathF.PI * star.Elapsed / star.Lifetime);
            frame.Add(
                _star, Mesh.Quad,
                Instance.Sprite(star.Position, star.Size, Vector3.Lerp(new Vector3(0.5f, 0.8f, 1.6f), new Vector3(1.6f, 1, 0.5f), star.Size) * shine));
        }
    }

    protected override void Enabled()
    {
        base.Enabled();
        for (var passed = 0f; passed < PrebakeDuration; passed += PrebakeStep) Step(PrebakeStep);
    }

    protected override void Updated() => Step(_time.Delta);

    private void Step(float seconds)
    {
        for (_spawnTimer += seconds; _spawnTimer >= 1 / SpawnRate; _spawnTimer -= 1 / SpawnRate)
        {
            _stars[_next] = (Within(Reach), Within(0.6f), _random.Between(0.1f, 0.4f), 0, _random.Between(3, 6));
            _next = (_next + 1) % BufferSize;
        }

        foreach (ref var star in _stars.AsSpan())
        {
            star.Position += star.Velocity * seconds;
            star.Elapsed += seconds;
        }
    }

    private Vector3 Within(float reach) => new(_random.Between(-reach, reach), _random.Between(-reach, reach), _random.Between(-reach, reach));
}
