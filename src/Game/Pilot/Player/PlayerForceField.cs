namespace Quenvell.Game;

/// <summary>
/// Draws the ring in which the player collects, and beams to the collected particles. The ring flashes when a particle arrives, and is fainter while the
/// storage is full or being unloaded.
/// </summary>
public sealed class PlayerForceField : DrawnComponent
{
    private const int MostBeams = 24;

    /// <summary>Greatest height at which the ring is drawn. In the galaxy the pilot is drawn far above it.</summary>
    private const float HighestReach = 40;

    private const float FlashSeconds = 0.28f;
    private const float RingFlash = 0.2f;

    /// <summary>The ring becomes brighter with each collected particle and slowly loses this brightness again.</summary>
    private const float Warming = 0.035f, CoolingPerSecond = 0.9f;

    private const float RingRest = 0.75f;
    private const float SecondsToRest = 0.4f;

    // Values of a spring: the ring overshoots a little when it changes its size.
    private const float Pull = 130;
    private const float Damping = 11;

    private static readonly Vector3 Chest = new(0, -1, 0);

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly CollectionReach _reach = null!;
    [Service] private readonly PlayerStorageManager _storage = null!;
    [Service] private readonly InitialSingularityReach _singularity = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly CollectionRingPainter _painter = null!;
    [Service] private readonly ParticlePainter _particles = null!;
    [Service] private readonly World _world = null!;

    private Query _flying = null!;
    private bool _isEnabled = true;
    private float _radius;
    private float _growth;
    private float _rest;
    private float _warmth;
    private double _caughtAt = double.NegativeInfinity;
    private Vector3 _caughtColour;

    public override void Draw(Frame frame)
    {
        var player = Object.DrawnPose(frame.Part).Position;
        if (player.Y > HighestReach) return;
        var flash = (float)Math.Clamp(1 - (frame.Time - _caughtAt) / FlashSeconds, 0, 1);
        if (_radius > 0.1f) _painter.Draw(frame, player.Flat(), _radius, 1 + RingFlash * flash - RingRest * _rest, _warmth);
        if (flash > 0) _painter.DrawGulp(frame, player + CollectAnimationSystem.PlayerStorage + new Vector3(0, 3, 0), _caughtColour, flash);
        var beams = 0;
        foreach (var archetype in _flying)
        {
            var flights = archetype.Span<CollectAnimationComponentData>();
            var kinds = archetype.Span<ParticleLookComponentData>();
            var before = archetype.Span<PreviousTransform>();
            var now = archetype.Span<Transform>();
            for (var i = 0; i < flights.Length && beams < MostBeams; i++)
            {
                if (!flights[i].IsPlayerTarget) continue;
                beams++;
                var particle = Vector3.Lerp(before[i].Value.Position, now[i].Position, frame.Part) + new Vector3(0, 3, 0);
                var colour = _particles.ColourOf(kinds[i].ParticleType, particle);
                _painter.DrawBeam(frame, player + Chest, particle, colour, Math.Clamp(2 - 2.5f * flights[i].WayAt(frame.Time), 0, 1));
            }
        }
    }

    protected override void Created()
    {
        _flying = _world.Query<CollectAnimationComponentData, ParticleLookComponentData>().With<Transform>().With<PreviousTransform>();
        _signalBus.Subscribe<PlayerForceFieldSetEnabledSignal>(signal => _isEnabled = signal.IsEnabled, Object.Lifetime);
    }

    protected override void Updated()
    {
        _warmth = _warmth.Toward(0, CoolingPerSecond * _time.Delta);
        NoteArrivals();
        _rest = _rest.Toward(_storage.FreeSpace == 0 || _singularity.CoversPlayer ? 1 : 0, _time.Delta / SecondsToRest);
        if (_windows.HidesWorld) return; // The ring waits to grow until the player can see it.
        _growth += (((_isEnabled ? _reach.Radius : 0) - _radius) * Pull - _growth * Damping) * _time.Delta;
        _radius = Math.Max(0, _radius + _growth * _time.Delta);
    }

    private void NoteArrivals()
    {
        foreach (var (flight, look) in _flying.Each<CollectAnimationComponentData, ParticleLookComponentData>())
        {
            if (!flight.IsPlayerTarget || _time.Elapsed < flight.AnimationDestroyTime - _time.Delta) continue;
            _warmth = Math.Min(1, _warmth + Warming);
            _caughtAt = _time.Elapsed;
            _caughtColour = _particles.ColourOf(look.ParticleType, flight.StartPosition);
        }
    }
}
