namespace Quenvell.Game.ECS;

/// <summary>
/// The templates of all particles and the random numbers for their choice and places. The seed is constant, so the same requests always create the same world.
/// </summary>
public sealed class ParticleVisualizationsAspect
{
    private const uint RandomSeed = 100;

    /// <summary>Share of quarks that don't have the main colour of their area.</summary>
    private const float Strays = 0.2f;

    private readonly ParticleVisualizationBufferElementData[] _visualizations;
    private readonly ParticleVisualizationBufferElementData[] _quarks;
    private readonly float _scaleSpread;

    public ParticleVisualizationsAspect(LayersModel layers, ParticleLooks looks, ParticlesSettings settings)
    {
        _visualizations = [.. layers.Particles.Select(particle =>
        {
            var radius = looks.Kinds[particle.ParticleType].Radius;
            var template = TemplateOf(particle.ParticleType, radius, settings);
            return new ParticleVisualizationBufferElementData(particle.ParticleType, particle.ResourceType, template, radius);
        })];
        _quarks = [.. _visualizations.Where(static particle => particle.ResourceType == ResourceTypeEnum.Quark)];
        _scaleSpread = settings.RandomParticleUniformScaleValue;
    }

    public SeededRandom Random { get; } = new(RandomSeed);

    public ParticleVisualizationBufferElementData GetParticleVisualization(ParticleTypeEnum particleType)
    {
        foreach (var particle in _visualizations) if (particle.ParticleType == particleType) return particle;
        return default;
    }

    /// <summary>Returns the particle for a resource. Quarks get one of three colours at random.</summary>
    public ParticleVisualizationBufferElementData GetParticleVisualization(ResourceTypeEnum resourceType)
    {
        if (resourceType == ResourceTypeEnum.Quark && _quarks.Length > 0) return Random.Pick(_quarks);
        foreach (var particle in _visualizations) if (particle.ResourceType == resourceType) return particle;
        return default;
    }

    /// <summary>
    /// Chooses a kind of particle with this behaviour, weighted by frequency. Kinds without a template are skipped. The configuration is null if there is none.
    /// </summary>
    public (ParticleVisualizationBufferElementData Visualization, ParticleConfigurationSO? Configuration) GenerateRandomParticle(
        ParticleBehaviourTypeEnum behaviour, IReadOnlyList<ParticleConfigurationSO> configurations)
    {
        var total = 0;
        for (var i = 0; i < configurations.Count; i++)
        {
            if (configurations[i].ParticleBehaviourType == behaviour)
                total += configurations[i].SpawnWeight;
        }

        var left = Random.Below(total) + 1;
        for (var i = 0; i < configurations.Count; i++)
        {
            var configuration = configurations[i];
            if (configuration.ParticleBehaviourType != behaviour || (left -= configuration.SpawnWeight) > 0) continue;
            var particle = GetParticleVisualization(configuration.ParticleType);
            if (particle.Prefab is not null) return (particle with { ResourceType = configuration.ResourceType }, configuration);
        }

        return default;
    }

    /// <summary>Returns the kind of particle that is shown. Quarks may take the main colour of the place, since all colours have the same value.</summary>
    public ParticleTypeEnum GenerateLook(in ParticleVisualizationBufferElementData particle, Vector3 place) =>
        particle.ResourceType != ResourceTypeEnum.Quark || Random.Part() < Strays
            ? particle.ParticleType
            : _quarks[(int)(MainColours.At(place) * _quarks.Length) % _quarks.Length].ParticleType;

    public Quaternion GenerateRandomSpawnRotation() => Quaternion.CreateFromAxisAngle(Vector3.UnitX, Random.Part() * MathF.Tau);

    /// <summary>Returns a random scale around 1.</summary>
    public float GetRandomUniformNormalizedScale() => 1 + Random.Between(-_scaleSpread, _scaleSpread);

    public float GenerateRandomNumber(float range) => Random.Part() * range;

    /// <summary>Returns a random position on the ground, at most this far from 0 along each axis.</summary>
    public Vector3 GenerateRandomShiftPosition(float shift) => new(Random.Between(-shift, shift), 0, Random.Between(-shift, shift));

    /// <summary>Returns a random point on the ground. The boundaries are minimum and maximum along X and Z.</summary>
    public Vector3 GenerateRandomSpawnPosition(Vector2 widthBoundaries, Vector2 heightBoundaries) =>
        new(Random.Between(widthBoundaries.X, widthBoundaries.Y), 0, Random.Between(heightBoundaries.X, heightBoundaries.Y));

    /// <summary>Returns a vector of this length in a random direction along the ground.</summary>
    public Vector3 GenerateRandomVectorInCircle(float length) => GenerateRandomShiftPosition(1).Direction() * length;

    public Vector3 GenerateRandomVectorInCircle(float minLength, float maxLength) =>
        GenerateRandomVectorInCircle(1) * Random.Between(minLength, maxLength);

    /// <summary>Returns a random point in a circle. Points near the middle are more frequent.</summary>
    public Vector2 GetRandomPointInCircle(float circleRadius)
    {
        var radius = Random.Part() * circleRadius;
        var (sin, cos) = MathF.SinCos(Random.Part() * MathF.Tau);
        return new Vector2(sin, cos) * radius;
    }

    private static EntityTemplate TemplateOf(ParticleTypeEnum kind, float radius, ParticlesSettings settings) => new EntityTemplate()
        .With(new ParticleLookComponentData(kind))
        .With(new Body(radius, InverseMass: 1, settings.Damping))
        .With(new ProximityCircle(radius, (uint)CollisionLayerEnum.Particle))
        .With<LayerCleanupComponentData>();
}
