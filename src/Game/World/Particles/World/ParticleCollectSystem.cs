namespace Quenvell.Game.ECS;

public sealed class ParticleCollectSystemParameters : ISystemParameters
{
    public required IReadOnlyList<Entity> Particles { get; init; }
}

/// <summary>Adds the resources of particles to the player's balance. Entities that are no longer free particles are ignored.</summary>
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
