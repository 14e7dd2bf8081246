namespace Quenvell.Game.ECS;

/// <summary>
/// Lets gravitons hold nearby particles, as many as fit into their storages. A field works on only when all its particles are taken in. So each graviton keeps
/// room for its own field, and leaves fields with another graviton alone. Gravitons out of sight hold nothing, since they never take in what they hold.
/// </summary>
[RunsIn(SystemGroup.FixedStep), Before<GravitonParticleMovementRestrictionSystem>, Reads<ParticleComponentData>, Writes<GravitonComponentData>]
public sealed class GravitonLogicSystem(World world, ProximityGrid grid, GravitonMediator gravitons, GravitonIncome income, SeenGravitons seen) : IWorldSystem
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
        foreach (var (entity, graviton, ground) in _gravitons.Each<Entity, GravitonComponentData, Transform>()) Take(entity, graviton, ground.Position.Flat());
    }

    private void Count()
    {
        foreach (ref var graviton in _gravitons.Each<GravitonComponentData>())
        {
            var data = graviton.Graviton;
            if (seen.IsNear(data)) graviton.BeginCount(most: data.StorageCapacity - data.CountStored(), reserved: income.AmountPerCycle(data));
            else graviton.BeginCount(most: 0, reserved: 0);
        }

        foreach (ref readonly var particle in _held.Each<GravitonParticleComponentData>())
            if (world.Exists(particle.Graviton)) world.Get<GravitonComponentData>(particle.Graviton).Count(particle.Kind);
    }

    private void ReleaseSurplus()
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var (entity, particle) in _held.Each<Entity, GravitonParticleComponentData>())
        {
            if (!world.Exists(particle.Graviton)) continue;
            ref var graviton = ref world.Get<GravitonComponentData>(particle.Graviton);
            if (!IsSurplus(entity, particle.Kind, graviton)) continue;
            graviton.Count(particle.Kind, -1);
            commands.Remove<GravitonParticleComponentData>(entity);
            commands.Remove<HeldParticleComponentData>(entity);
            commands.Add(entity, world.Get<Body>(entity) with { InverseMass = 1 });
        }
    }

    private void Take(Entity entity, GravitonComponentData graviton, Vector3 place)
    {
        if (graviton.RoomFor(HeldParticleKindEnum.OfOwnField) <= 0) return;
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var particle in grid.Near(place, graviton.Reach, (uint)CollisionLayerEnum.Particle))
        {
            if (!world.Has<ParticleComponentData>(particle) || world.Has<HeldParticleComponentData>(particle)) continue;
            if (KindOf(particle, graviton.Graviton) is not { } kind || graviton.RoomFor(kind) <= 0) continue;
            graviton.Count(kind);
            commands.Add<HeldParticleComponentData>(particle);
            commands.Add(particle, new GravitonParticleComponentData
            {
                Graviton = entity, GravitonPosition = place, MaxDistanceFromGraviton = graviton.Reach, Kind = kind,
            });

            // Held particles pass through each other, since the ring leaves no room to dodge.
            commands.Add(particle, world.Get<Body>(particle) with { InverseMass = 0 });
        }
    }

    /// <summary>Particles of fields stay until they are taken in, unless another graviton has been built on their field meanwhile.</summary>
    private bool IsSurplus(Entity particle, HeldParticleKindEnum kind, in GravitonComponentData graviton) => kind == HeldParticleKindEnum.Free
        ? graviton.RoomFor(kind) < 0
        : !seen.IsNear(graviton.Graviton) || KindOf(particle, graviton.Graviton) != kind;

    /// <summary>Returns null if the particle is left to the graviton of its own field.</summary>
    private HeldParticleKindEnum? KindOf(Entity particle, GravitonData graviton)
    {
        if (!world.TryGet<HotSpotParticleComponentData>(particle, out var owned)) return HeldParticleKindEnum.Free;
        if (owned.OwnerUID == graviton.ParentUID) return HeldParticleKindEnum.OfOwnField;
        return gravitons.GetGravitonOn(owned.OwnerUID) is null ? HeldParticleKindEnum.OfOtherField : null;
    }
}
