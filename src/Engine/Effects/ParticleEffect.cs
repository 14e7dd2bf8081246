namespace Corvamere.Engine;

/// <summary>Specks of light that rise from an object in the world: a steady stream, single bursts, or both.</summary>
public sealed class ParticleEffect : DrawnComponent
{
    private readonly SeededRandom _random = new(1);
    private Speck[] _specks = new Speck[16];
    private int _count;
    private float _owed;
    private RenderAssets _assets = null!;
    private GameTime _time = null!;
    private Material? _material;

    /// <summary>The last speck of a stopped effect or of a burst has gone.</summary>
    public event Action? Finished;

    /// <summary>Key of a material for sprites.</summary>
    public string Material { get; set; } = "Particles/Glow";

    /// <summary>Specks a second.</summary>
    public float Rate { get; set; }

    /// <summary>Specks at the start, all at once.</summary>
    public int Burst { get; set; }

    /// <summary>The specks appear in a ball of this size.</summary>
    public float Radius { get; set; } = 1;

    /// <summary>Seconds that a speck lives: the least and the most.</summary>
    public Vector2 Life { get; set; } = new(0.5f, 1);

    /// <summary>Units a second away from the middle: the least and the most.</summary>
    public Vector2 Speed { get; set; } = new(1, 2);

    /// <summary>A speck's radius when it appears and when it goes.</summary>
    public Vector2 Size { get; set; } = new(0.5f, 0);

    public Colour StartColour { get; set; } = Colour.White;

    public Colour EndColour { get; set; } = Colour.White;

    /// <summary>Plays as soon as its object is shown, with as many specks as if it had never stopped.</summary>
    public bool Prewarmed { get; set; }

    public bool IsPlaying { get; private set; }

    public int Count => _count;

    public void Init(RenderAssets assets, GameTime time) => (_assets, _time) = (assets, time);

    public void Play()
    {
        IsPlaying = true;
        Emit(Burst);
    }

    /// <summary>No new specks; those that are there live on.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Takes all specks away at once.</summary>
    public void Clear() => (_count, _owed) = (0, 0);

    public void Emit(int amount)
    {
        while (_count + amount > _specks.Length) Array.Resize(ref _specks, _specks.Length * 2);
        for (var i = 0; i < amount; i++) _specks[_count++] = Make();
    }

    public override void Draw(Frame frame)
    {
        if (_count == 0) return;
        var (from, to) = (Light.FromColour(StartColour.Rgba >> 8), Light.FromColour(EndColour.Rgba >> 8));
        var list = frame.Instances(_material ??= _assets.Material(Material), Mesh.Quad, Object.Layer);
        foreach (ref readonly var speck in _specks.AsSpan(0, _count))
        {
            var part = speck.Age / speck.Life;
            var place = speck.Place - speck.Velocity * (_time.Delta * (1 - frame.Part));
            list.Add(Instance.Sprite(place, float.Lerp(Size.X, Size.Y, part), Vector3.Lerp(from, to, part), 1 - part * part));
        }
    }

    protected override void Enabled()
    {
        base.Enabled();
        if (!Prewarmed) return;
        Play();
        for (var seconds = 0f; seconds < Life.Y; seconds += GameTime.TickSeconds) Advance(GameTime.TickSeconds);
    }

    protected override void Updated() => Advance(_time.Delta);

    protected override void Disabled()
    {
        base.Disabled();
        IsPlaying = false;
        Clear();
    }

    private void Advance(float seconds)
    {
        var had = _count;
        for (var i = _count - 1; i >= 0; i--)
        {
            ref var speck = ref _specks[i];
            speck.Age += seconds;
            speck.Place += speck.Velocity * seconds;
            if (speck.Age >= speck.Life) speck = _specks[--_count];
        }

        if (IsPlaying)
        {
            _owed += Rate * seconds;
            var due = (int)_owed;
            _owed -= due;
            Emit(due);
        }

        if (had == 0 || _count > 0 || (IsPlaying && Rate > 0)) return;
        IsPlaying = false;
        Finished?.Invoke();
    }

    private Speck Make()
    {
        var direction = new Vector3(_random.Between(-1, 1), _random.Between(-1, 1), _random.Between(-1, 1)).Direction(otherwise: Vector3.UnitY);
        return new Speck
        {
            Place = Object.WorldPosition + direction * (Radius * MathF.Cbrt(_random.Part())),
            Velocity = direction * _random.Between(Speed.X, Speed.Y),
            Life = Math.Max(GameTime.TickSeconds, _random.Between(Life.X, Life.Y)),
        };
    }

    private struct Speck
    {
        public Vector3 Place;
        public Vector3 Velocity;
        public float Age;
        public float Life;
    }
}
