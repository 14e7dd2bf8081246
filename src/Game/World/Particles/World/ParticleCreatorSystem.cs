namespace Quenvell.Game.ECS;

public sealed class ParticleCreatorSystemParameters : ISystemParameters
{
    public required IReadOnlyList<(ParticleTypeEnum ParticleType, Vector3 SpawnPosition)> Particles { get; init; }
}

/// <summary>Creates particles at given places.</summary>
public sealed class ParticleCreatorSystem(World world, ParticleVisualizationsAspect visualizations)
    : ScenarioSystem<ParticleCreatorSystemParameters>(SystemTypeEnum.ParticleCreatorSystem)
{
    protected override void Run(ParticleCreatorSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var (type, place) in parameters.Particles)
            visualizations.GetParticleVisualization(type).Spawn(commands, new Transform(place), default, default);
    }
}
