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

    private readonly Query _heldFree = world.Query<GravitonParticleComponentData, ParticleComponentData>().Without<HotSpotParticleComponentData>();

    private int _step;

    public void Update()
    {
        if (++_step % StepsBetweenLooks != 0 || _gravitons.IsEmpty) return;
        Count();
        ReleaseFree();
        foreach (var (entity, graviton, ground) in _gravitons.Each<Entity, GravitonComponentData, Transform>()) Take(entity, graviton, ground.Position.Flat());
    }

    /// <summary>Also lets go of particles that their graviton must no longer hold.</summary>
    private void Count()
    {
        foreach (ref var graviton in _gravitons.Each<GravitonComponentData>())
        {
            var data = graviton.Graviton;
            if (seen.IsNear(data)) graviton.BeginCount(most: data.FreeSpace, reserved: income.AmountPerCycle(data));
            else graviton.BeginCount(most: 0, reserved: 0);
        }

        foreach (var (entity, particle) in _held.Each<Entity, GravitonParticleComponentData>())
        {
            if (!world.Exists(particle.Graviton)) continue;
            ref var graviton = ref world.Get<GravitonComponentData>(particle.Graviton);
            if (KindOf(entity, graviton.Graviton) is { } kind) graviton.Count(kind);
            else Release(entity);
        }
    }

    /// <summary>Makes room for the particles of fields.</summary>
    private void ReleaseFree()
    {
        foreach (var (entity, particle) in _heldFree.Each<Entity, GravitonParticleComponentData>())
        {
            if (!world.Exists(particle.Graviton)) continue;
            ref var graviton = ref world.Get<GravitonComponentData>(particle.Graviton);
            if (graviton.RoomFor(HeldParticleKindEnum.Free) >= 0) continue;
            graviton.Count(HeldParticleKindEnum.Free, -1);
            Release(entity);
        }
    }

    private void Release(Entity particle)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        commands.Remove<GravitonParticleComponentData>(particle);
        commands.Remove<HeldParticleComponentData>(particle);
        commands.Add(particle, world.Get<Body>(particle) with { InverseMass = 1 });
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
            commands.Add(particle, new GravitonParticleComponentData { Graviton = entity, GravitonPosition = place, MaxDistanceFromGraviton = graviton.Reach });

            // Held particles pass through each other, since the ring leaves no room to dodge.
            commands.Add(particle, world.Get<Body>(particle) with { InverseMass = 0 });
        }
    }

    /// <summary>Returns null if the graviton must not hold the particle, because it is out of sight or because the particle's field has another graviton.</summary>
    private HeldParticleKindEnum? KindOf(Entity particle, GravitonData graviton)
    {
        if (!seen.IsNear(graviton)) return null;
        if (!world.TryGet<HotSpotParticleComponentData>(particle, out var owned)) return HeldParticleKindEnum.Free;
        if (owned.OwnerUID == graviton.ParentUID) return HeldParticleKindEnum.OfOwnField;
        return gravitons.GetGravitonOn(owned.OwnerUID) is null ? HeldParticleKindEnum.OfOtherField : null;
    }
}
