namespace Quenvell.Game.ECS;

/// <summary>A star has thrown it out, and counts it until somebody catches it.</summary>
public readonly record struct StarExplosionParticleComponentData(ParticleTypeEnum ParticleType, string StarUID);

public sealed class StarExplosionParticleSpawnerSystemParameters : ISystemParameters
{
    public string StarUID = "";

    public Vector3 StarPosition;

    public Dictionary<ParticleTypeEnum, int> Particles = [];

    /// <summary>They come flying out of the star; otherwise they lie where they have come to rest.</summary>
    public bool IsNew;
}

/// <summary>Strews around a star what its explosion has thrown out.</summary>
public sealed class StarExplosionParticleSpawnerSystem(World world, ParticleVisualizationsAspect particles)
    : ScenarioSystem<StarExplosionParticleSpawnerSystemParameters>(SystemTypeEnum.StarExplosionParticleSpawnerSystem)
{
    /// <summary>In systems everything is larger than among the atoms.</summary>
    private const float Scale = 2.6f;

    /// <summary>How soon they come to rest.</summary>
    private const float Damping = 1.6f;

    /// <summary>On either side: the billboard steps aside for who has come to the star.</summary>
    private const float BehindAngle = 75;

    private const float Nearest = 75;
    private const float Farthest = 135;

    protected override void Run(StarExplosionParticleSpawnerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        foreach (var (type, count) in parameters.Particles)
        {
            var particle = particles.GetParticleVisualization(type);
            for (var i = 0; i < count && particle.Prefab is not null; i++)
            {
                var way = particles.GenerateRandomVectorInCircle(Nearest, Farthest);
                // None lies behind the star, as one looks at it: there stands its billboard.
                if (Vector3.Dot(way.Direction(), CameraGround.Ahead) > MathF.Cos(BehindAngle * MathF.PI / 180)) way = -way;
                var place = parameters.IsNew ? parameters.StarPosition : parameters.StarPosition + way;
                var thrown = commands.Spawn(particle.Prefab, new Transform(place, Scale * particles.GetRandomUniformNormalizedScale()));
                commands.Add(thrown, new Body(Scale, Damping: Damping));
                commands.Add(thrown, new Velocity(parameters.IsNew ? way * Damping : default, default));
                commands.Add(thrown, new ParticleComponentData(type, particle.ResourceType));
                commands.Add(thrown, new StarExplosionParticleComponentData(type, parameters.StarUID));
            }
        }
    }
}
