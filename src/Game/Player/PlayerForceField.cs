namespace Quenvell.Game;

/// <summary>The ring that shows how far the player reaches, with beams to what he draws in.</summary>
public sealed class PlayerForceField : DrawnComponent
{
    private const float GrowingPerSecond = 6;
    private const int MostBeams = 10;

    private static readonly Vector3 Chest = new(0, -1, 0);

    private Query _flying = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private UpgradesManager _upgrades = null!;
    private CollectionRingPainter _painter = null!;
    private ParticlePainter _particles = null!;
    private float _goal;
    private float _radius;

    public void Init(World world, SignalBus signalBus, GameTime time, UpgradesManager upgrades, CollectionRingPainter painter, ParticlePainter particles)
    {
        _flying = world.Query<CollectAnimationComponentData, ParticleLookComponentData>().With<Transform>().With<PreviousTransform>();
        (_signalBus, _time, _upgrades, _painter, _particles) = (signalBus, time, upgrades, painter, particles);
    }

    public override void Draw(Frame frame)
    {
        var player = Object.DrawnPose(frame.Part).Position;
        if (_radius > 0.1f) _painter.Draw(frame, player with { Y = 0 }, _radius);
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
                _painter.DrawBeam(frame, player + Chest, particle, _particles.ColourOf(kinds[i].ParticleType), 0.55f * (1 - flights[i].WayAt(frame.Time)));
            }
        }
    }

    protected override void Created()
    {
        _signalBus.Subscribe<UpgradeElementItemSignal>(OnUpgrade, Object.Lifetime);
        _signalBus.Subscribe<PlayerForceFieldSetEnabledSignal>(OnSetEnabled, Object.Lifetime);
        _goal = Reach();
    }

    protected override void Updated() => _radius = float.Lerp(_radius, _goal, Math.Min(1, GrowingPerSecond * _time.Delta));

    private float Reach() => _upgrades.GetUpgradeValue(UpgradeTypeEnum.CollectRadius);

    private void OnUpgrade(UpgradeElementItemSignal signal)
    {
        if (signal.UpgradeType == UpgradeTypeEnum.CollectRadius) _goal = Reach();
    }

    private void OnSetEnabled(PlayerForceFieldSetEnabledSignal signal) => _goal = signal.IsEnabled ? Reach() : 0;
}
