namespace Quenvell.Game.ECS;

public sealed class ParticleCollectSystemParameters : ISystemParameters
{
    public required IReadOnlyList<Entity> Particles { get; init; }
}

/// <summary>Pays particles into the wallet. Who is no particle any more is left out.</summary>
public sealed class ParticleCollectSystem(World world, SignalBus signalBus)
    : ScenarioSystem<ParticleCollectSystemParameters>(SystemTypeEnum.ParticleCollectSystem)
{
    protected override void Run(ParticleCollectSystemParameters parameters)
    {
        var resources = new Dictionary<ResourceTypeEnum, int>();
        foreach (var entity in parameters.Particles)
        {
            if (world.TryGet<ParticleComponentData>(entity, out var particle)) CollectionUtils.AddValueToResources(resources, particle.ResourceType, 1);
        }

        signalBus.Fire(ResourcesSignal.Add(resources));
    }
}
