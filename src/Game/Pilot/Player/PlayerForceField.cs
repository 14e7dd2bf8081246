namespace Quenvell.Game;

/// <summary>Draws the ring in which the player collects, and beams to the collected particles.</summary>
public sealed class PlayerForceField : DrawnComponent
{
    private const int MostBeams = 24;

    /// <summary>Greatest height at which the ring is drawn. In the galaxy the pilot is drawn far above it.</summary>
    private const float HighestReach = 40;

    /// <summary>Share of the way to a new size that the ring grows per second.</summary>
    private const float GrowthPerSecond = 8;

    private static readonly Vector3 Chest = new(0, -1, 0);

    [Service] private readonly GameTime _time = null!;
    [Service] private readonly CollectionReach _reach = null!;
    [Service] private readonly CollectionRingPainter _painter = null!;
    [Service] private readonly ParticlePainter _particles = null!;
    [Service] private readonly World _world = null!;

    private Query _flying = null!;
    private float _radius;

    public override void Draw(Frame frame)
    {
        var player = Object.DrawnPose(frame.Part).Position;
        if (player.Y > HighestReach) return;
        if (_radius > 0.1f) _painter.Draw(frame, player.Flat(), _radius);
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

    protected override void Created() =>
        _flying = _world.Query<CollectAnimationComponentData, ParticleLookComponentData>().With<Transform>().With<PreviousTransform>();

    protected override void Updated() => _radius = float.Lerp(_radius, _reach.Radius, Math.Min(1, GrowthPerSecond * _time.Delta));
}
