namespace Quenvell.Game.ECS;

public sealed class ParticleDestroyerSystemParameters : ISystemParameters
{
    public required IReadOnlyList<Entity> Particles { get; init; }
}

public sealed class ParticleDestroyerSystem(World world) : ScenarioSystem<ParticleDestroyerSystemParameters>(SystemTypeEnum.ParticleDestroyerSystem)
{
    protected override void Run(ParticleDestroyerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var particle in parameters.Particles) commands.Destroy(particle);
    }
}
