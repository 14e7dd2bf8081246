namespace Quenvell.Game.ECS;

/// <summary>Marks a particle that a star has thrown out. The star counts it until the player catches it.</summary>
public readonly record struct StarExplosionParticleComponentData(ParticleTypeEnum ParticleType, string StarUID);

public sealed class StarExplosionParticleSpawnerSystemParameters : ISystemParameters
{
    public string StarUID = "";

    public Vector3 StarPosition;

    public Dictionary<ParticleTypeEnum, int> Particles = [];

    /// <summary>Whether the particles fly out of the star now. Otherwise they lie where they have come to rest.</summary>
    public bool IsNew;
}

/// <summary>Scatters the particles of an explosion around their star.</summary>
public sealed class StarExplosionParticleSpawnerSystem(World world, ParticleVisualizationsAspect particles, GameTime time)
    : ScenarioSystem<StarExplosionParticleSpawnerSystemParameters>(SystemTypeEnum.StarExplosionParticleSpawnerSystem)
{
    /// <summary>Particles are larger here than in the other layers.</summary>
    private const float Scale = 2.6f;

    /// <summary>Higher values stop the particles sooner, but particles can't be fast enough to get far then.</summary>
    private const float Damping = 0.25f;

    private const float Nearest = 75;
    private const float Farthest = 118;

    protected override void Run(StarExplosionParticleSpawnerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        foreach (var (type, count) in parameters.Particles)
        {
            var particle = particles.GetParticleVisualization(type);
            for (var i = 0; i < count && particle.Prefab is not null; i++)
            {
                var way = particles.GenerateRandomVectorInCircle(Nearest, Farthest);
                var place = parameters.IsNew ? parameters.StarPosition : parameters.StarPosition + way;
                var thrown = commands.Spawn(particle.Prefab, new Transform(place, Scale * particles.GetRandomUniformNormalizedScale()));
                commands.Add(thrown, new Body(Scale, Damping: Damping));
                commands.Add(thrown, new Velocity(parameters.IsNew ? way * Damping : default, default));
                commands.Add(thrown, new ParticleComponentData(type, particle.ResourceType));
                commands.Add(thrown, new StarExplosionParticleComponentData(type, parameters.StarUID));
                commands.Add(thrown, new ParticleComingComponentData(time.Elapsed));
            }
        }
    }
}
