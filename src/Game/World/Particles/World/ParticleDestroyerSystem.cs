namespace Quenvell.Game.ECS;

public sealed class ParticleDestroyerSystemParameters : ISystemParameters
{
    public required IReadOnlyList<Entity> Particles { get; init; }
}

/// <summary>Takes particles out of the world.</summary>
public sealed class ParticleDestroyerSystem(World world) : ScenarioSystem<ParticleDestroyerSystemParameters>(SystemTypeEnum.ParticleDestroyerSystem)
{
    protected override void Run(ParticleDestroyerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var particle in parameters.Particles) commands.Destroy(particle);
    }
}
