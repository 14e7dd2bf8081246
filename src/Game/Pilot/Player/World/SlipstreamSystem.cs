namespace Quenvell.Game.ECS;

/// <summary>
/// Pulls free particles towards the flying player, and more strongly at higher speed. Particles that the player misses return to their place. A flight along a
/// stream therefore collects nearly all of it.
/// </summary>
[RunsIn(SystemGroup.FixedStep), After<StreamSystem>, After<FigureSystem>, Before<HotSpotParticleVelocityRestrictionSystem>]
[Before<GravitonParticleMovementRestrictionSystem>, Before<ParticleVelocityClampSystem>, Requires<PlayerCharacterComponentData>]
[Reads<Transform>, Writes<Velocity>]
public sealed class SlipstreamSystem(
    World world, ProximityGrid grid, FixedStep step, PlayerStorageManager storage, CollectionReach ring, InitialSingularityReach singularity,
    GameTime time)
    : IWorldSystem
{
    /// <summary>Distance of the effect, as a share of the collecting radius.</summary>
    private const float Farthest = 2;

    /// <summary>Units per second. Even without upgrades the pilot flies at 80.</summary>
    private const float FullSpeed = 80, Rush = 42;

    /// <summary>Share of a wrong speed that is corrected per second.</summary>
    private const float Grip = 14;

    private Vector3 _before;
    private float _calledFrom;
    private double _calledUntil;

    /// <summary>For some seconds, also pulls particles within this distance towards a resting player.</summary>
    public void Call(float distance, double seconds) => (_calledFrom, _calledUntil) = (distance, time.Elapsed + seconds);

    public void Update()
    {
        var player = world.PlayerPlace().Flat();
        var speed = Vector3.Distance(player, _before) / step.Seconds;
        _before = player;
        var isCalled = time.Elapsed < _calledUntil;
        var pull = isCalled ? 1 : Math.Min(1, speed / FullSpeed);
        if (pull < 0.2f || storage.FreeSpace == 0 || storage.BlockResourceGameInteractions || singularity.Covers(player)) return;
        var reach = Math.Max(Farthest * ring.Radius, isCalled ? _calledFrom : 0);
        foreach (var particle in grid.Near(player, reach, (uint)CollisionLayerEnum.Particle))
        {
            if (!FindsBack(particle)) continue;
            ref var velocity = ref world.Get<Velocity>(particle).Linear;
            var way = (player - world.Get<Transform>(particle).Position).Flat();
            velocity = Vector3.Lerp(velocity, way.Direction() * Rush, Math.Min(1, Grip * pull * step.Seconds));
        }
    }

    private bool FindsBack(Entity particle) =>
        (world.Has<StreamComponentData>(particle) || world.Has<FigureComponentData>(particle))
        && world.Has<ParticleComponentData>(particle) && !world.Has<HeldParticleComponentData>(particle);
}
