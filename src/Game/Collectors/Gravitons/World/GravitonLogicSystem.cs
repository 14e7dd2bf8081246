namespace Quenvell.Game.ECS;

/// <summary>
/// Lets gravitons hold nearby particles, as many as fit into their storages. Particles of fields replace free ones, which are never taken in and would block
/// the room forever.
/// </summary>
[RunsIn(SystemGroup.FixedStep), Before<GravitonParticleMovementRestrictionSystem>, Reads<ParticleComponentData>, Writes<GravitonComponentData>]
public sealed class GravitonLogicSystem(World world, ProximityGrid grid) : IWorldSystem
{
    private const int StepsBetweenLooks = 4;

    private readonly Query _gravitons = world.Query<GravitonComponentData, Transform>();

    /// <summary>Excludes particles on their way into the core, which the storage already counts.</summary>
    private readonly Query _held = world.Query<GravitonParticleComponentData, ParticleComponentData>();

    private int _step;

    public void Update()
    {
        if (++_step % StepsBetweenLooks != 0 || _gravitons.IsEmpty) return;
        Count();
        ReleaseSurplus();
        foreach (var (entity, graviton, ground) in _gravitons.Each<Entity, GravitonComponentData, Transform>())
        {
            var place = ground.Position.Flat();
            var reach = graviton.Reach;
            var room = graviton.Room;
            var taken = Take(entity, place, reach, room + graviton.HeldFree, ofFields: true);
            Take(entity, place, reach, room - taken, ofFields: false);
        }
    }

    private void Count()
    {
        foreach (ref var graviton in _gravitons.Each<GravitonComponentData>()) graviton.Held = graviton.HeldFree = 0;

        foreach (var archetype in _held)
        {
            var isFree = !archetype.Has<HotSpotParticleComponentData>();
            foreach (ref readonly var particle in archetype.Span<GravitonParticleComponentData>())
            {
                if (!world.Exists(particle.Graviton)) continue;
                ref var graviton = ref world.Get<GravitonComponentData>(particle.Graviton);
                graviton.Held++;
                if (isFree) graviton.HeldFree++;
            }
        }
    }

    private void ReleaseSurplus()
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var archetype in _held)
        {
            if (archetype.Has<HotSpotParticleComponentData>()) continue;
            var particles = archetype.Span<GravitonParticleComponentData>();
            for (var i = 0; i < particles.Length; i++)
            {
                if (!world.Exists(particles[i].Graviton)) continue;
                ref var graviton = ref world.Get<GravitonComponentData>(particles[i].Graviton);
                if (graviton.Room >= 0) continue;
                graviton.Held--;
                graviton.HeldFree--;
                commands.Remove<GravitonParticleComponentData>(archetype.Entities[i]);
                commands.Remove<HeldParticleComponentData>(archetype.Entities[i]);
                commands.Add(archetype.Entities[i], world.Get<Body>(archetype.Entities[i]) with { InverseMass = 1 });
            }
        }
    }

    private int Take(Entity graviton, Vector3 place, float reach, int most, bool ofFields)
    {
        if (most <= 0) return 0;
        var taken = 0;
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var particle in grid.Near(place, reach, (uint)CollisionLayerEnum.Particle))
        {
            if (!world.Has<ParticleComponentData>(particle) || world.Has<HeldParticleComponentData>(particle)) continue;
            if (world.Has<HotSpotParticleComponentData>(particle) != ofFields) continue;
            commands.Add<HeldParticleComponentData>(particle);
            commands.Add(particle, new GravitonParticleComponentData { Graviton = graviton, GravitonPosition = place, MaxDistanceFromGraviton = reach });

            // Held particles pass through each other, since the ring leaves no room to dodge.
            commands.Add(particle, world.Get<Body>(particle) with { InverseMass = 0 });
            if (++taken == most) break;
        }

        return taken;
    }
}
