namespace Quenvell.Game.ECS;

public sealed class GravitonCollectSystemParameters : ISystemParameters
{
    /// <summary>How many particles each of these gravitons may take in.</summary>
    public readonly Dictionary<string, int> Due = [];
}

/// <summary>Lets a graviton take in the field particles that it holds. Free particles keep circling.</summary>
public sealed class GravitonCollectSystem(World world, GameTime time, ParticleCollector collector, LateBeats late, SignalBus signalBus)
    : ScenarioSystem<GravitonCollectSystemParameters>(SystemTypeEnum.GravitonCollectSystem)
{
    /// <summary>Particles are drawn above their position, so the target lies below the core.</summary>
    private static readonly Vector3 Core = new(0, GravitonPainter.CoreHeight - 3, 0);

    private readonly Query _held = world.Query<GravitonParticleComponentData, ParticleComponentData, HotSpotParticleComponentData>();
    private readonly Query _gravitons = world.Query<GravitonComponentData>();

    protected override void Run(GravitonCollectSystemParameters parameters)
    {
        KeyValuePair<string, int>[] due = [.. parameters.Due];
        parameters.Due.Clear(); // Also if one of them fails, since the next beat starts a new step only then.
        foreach (var (uid, most) in due) Swallow(uid, most);
    }

    private void Swallow(string uid, int most)
    {
        var graviton = Find(uid);
        if (graviton == Entity.None) return;
        var data = world.Get<GravitonComponentData>(graviton).Graviton;
        most = Math.Min(most, data.StorageCapacity - data.CountStored()); // It holds more if its storage was filled during an absence.
        var swallowed = new Dictionary<ResourceTypeEnum, int>();
        var count = 0;
        foreach (var particle in _held.InOrder())
        {
            if (count >= most) break;
            var held = world.Get<GravitonParticleComponentData>(particle);
            if (held.Graviton != graviton) continue;
            var resource = world.Get<ParticleComponentData>(particle).ResourceType;
            if (!collector.Collect(particle, held.GravitonPosition + Core)) continue;
            CollectionUtils.AddValueToResources(swallowed, resource, 1);
            count++;
        }

        late.Note(data, most, count);
        if (count == 0) return;
        world.Get<GravitonComponentData>(graviton).SwallowedAt = time.Elapsed;
        collector.ReportCollected();
        signalBus.Fire(new GravitonStorageCollectSignal { GravitonUID = uid, ResourcesToStorage = swallowed });
    }

    private Entity Find(string uid)
    {
        foreach (var (entity, graviton) in _gravitons.Each<Entity, GravitonComponentData>())
        {
            if (graviton.Graviton.UID == uid) return entity;
        }

        return Entity.None;
    }
}
