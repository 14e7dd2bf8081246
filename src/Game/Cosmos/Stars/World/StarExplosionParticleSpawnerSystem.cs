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

    /// <summary>How far out the belt lies to which they reach; 0 while they still lie around a core.</summary>
    public float Belt;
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

    /// <summary>Where planets circle they lie in two arms, which begin near to where the player arrives and wind outwards by this angle.</summary>
    private const float Winding = 1.5f;

    private const float FirstAngle = 2.9f;
    private const float Aside = 7;

    protected override void Run(StarExplosionParticleSpawnerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        var (number, total) = (0, CollectionUtils.Sum(parameters.Particles));
        foreach (var (type, count) in parameters.Particles)
        {
            var particle = particles.GetParticleVisualization(type);
            for (var i = 0; i < count && particle.Prefab is not null; i++)
            {
                var way = parameters.Belt > 0 ? OnArm(number++, total, parameters.Belt) : AroundCore();
                var place = parameters.IsNew ? parameters.StarPosition : parameters.StarPosition + way;
                var thrown = commands.Spawn(particle.Prefab, new Transform(place, Scale * particles.GetRandomUniformNormalizedScale()));
                commands.Add(thrown, new Body(Scale, Damping: Damping));
                commands.Add(thrown, new Velocity(parameters.IsNew ? way * Damping : default, default));
                commands.Add(thrown, new ParticleComponentData(type, particle.ResourceType));
                commands.Add(thrown, new StarExplosionParticleComponentData(type, parameters.StarUID));
            }
        }
    }

    private Vector3 AroundCore()
    {
        var way = particles.GenerateRandomVectorInCircle(Nearest, Farthest);
        // None lies behind the star, as one looks at it: there stands its billboard.
        return Vector3.Dot(way.Direction(), CameraGround.Ahead) > MathF.Cos(BehindAngle * MathF.PI / 180) ? -way : way;
    }

    private Vector3 OnArm(int number, int total, float belt)
    {
        var part = (number + 0.5f) / total;
        var (sin, cos) = MathF.SinCos(FirstAngle + number % 2 * MathF.PI + Winding * part);
        return new Vector3(cos, 0, sin) * float.Lerp(Farthest, belt, part) + particles.GenerateRandomVectorInCircle(Aside);
    }
}
