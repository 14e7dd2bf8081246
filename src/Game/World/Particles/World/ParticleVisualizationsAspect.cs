namespace Quenvell.Game.ECS;

/// <summary>
/// The templates of all particles, and the chance by which every spawner chooses, places and launches them. It starts the
/// same in every run, so that the same requests make the same world.
/// </summary>
public sealed class ParticleVisualizationsAspect
{
    private const uint RandomSeed = 100;

    /// <summary>So many quarks of a drift have another colour than the leading one.</summary>
    private const float Strays = 0.2f;

    private readonly ParticleVisualizationBufferElementData[] _visualizations;
    private readonly ParticleVisualizationBufferElementData[] _quarks;
    private readonly float _scaleSpread;

    public ParticleVisualizationsAspect(LayersModel layers, ParticleLooks looks, ParticlesSettings settings)
    {
        _visualizations = [.. layers.Particles.Select(particle => new ParticleVisualizationBufferElementData(
            particle.ParticleType, particle.ResourceType, TemplateOf(particle.ParticleType, looks.Kinds[particle.ParticleType].Radius, settings)))];
        _quarks = [.. _visualizations.Where(static particle => particle.ResourceType == ResourceTypeEnum.Quark)];
        _scaleSpread = settings.RandomParticleUniformScaleValue;
    }

    public SeededRandom Random { get; } = new(RandomSeed);

    public ParticleVisualizationBufferElementData GetParticleVisualization(ParticleTypeEnum particleType)
    {
        foreach (var particle in _visualizations) if (particle.ParticleType == particleType) return particle;
        return default;
    }

    /// <summary>The particle that stands for a resource; for quarks one of the three colours.</summary>
    public ParticleVisualizationBufferElementData GetParticleVisualization(ResourceTypeEnum resourceType)
    {
        if (resourceType == ResourceTypeEnum.Quark && _quarks.Length > 0) return Random.Pick(_quarks);
        foreach (var particle in _visualizations) if (particle.ResourceType == resourceType) return particle;
        return default;
    }

    /// <summary>
    /// Chooses among the kinds of a behaviour by their weights. One without a template passes its turn to the next;
    /// the configuration is null when there is none.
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

    /// <summary>As what a particle is seen that starts there. All quarks are worth the same, so each may wear the colour of its drift.</summary>
    public ParticleTypeEnum GenerateLook(in ParticleVisualizationBufferElementData particle, Vector3 place) =>
        particle.ResourceType != ResourceTypeEnum.Quark || Random.Part() < Strays ? particle.ParticleType : GetLook(particle, place, 0);

    /// <summary>As what a particle is seen that shall stand out, so many colours away from that of its drift.</summary>
    public ParticleTypeEnum GetLook(in ParticleVisualizationBufferElementData particle, Vector3 place, int shade) =>
        particle.ResourceType == ResourceTypeEnum.Quark
            ? _quarks[((int)(ParticleDrifts.At(place) * _quarks.Length) + shade) % _quarks.Length].ParticleType
            : particle.ParticleType;

    /// <summary>
    /// As what a particle is seen that belongs to a field at a place: all there have one colour, which is cool, as the ground of fields is warm, and
    /// not that of what swims by.
    /// </summary>
    public ParticleTypeEnum GetFieldLook(in ParticleVisualizationBufferElementData particle, Vector3 place) =>
        particle.ResourceType != ResourceTypeEnum.Quark ? particle.ParticleType
        : GetLook(particle, place, 0) == ParticleTypeEnum.QuarkBlue ? ParticleTypeEnum.QuarkGreen
        : ParticleTypeEnum.QuarkBlue;

    public Quaternion GenerateRandomSpawnRotation() => Quaternion.CreateFromAxisAngle(Vector3.UnitX, Random.Part() * MathF.Tau);

    /// <summary>Around 1.</summary>
    public float GetRandomUniformNormalizedScale() => 1 + Random.Between(-_scaleSpread, _scaleSpread);

    public float GenerateRandomNumber(float range) => Random.Part() * range;

    /// <summary>At most so far to each side on the ground.</summary>
    public Vector3 GenerateRandomShiftPosition(float shift) => new(Random.Between(-shift, shift), 0, Random.Between(-shift, shift));

    /// <summary>A point on the ground, the boundaries being from and to along x and z.</summary>
    public Vector3 GenerateRandomSpawnPosition(Vector2 widthBoundaries, Vector2 heightBoundaries) =>
        new(Random.Between(widthBoundaries.X, widthBoundaries.Y), 0, Random.Between(heightBoundaries.X, heightBoundaries.Y));

    /// <summary>Any direction along the ground.</summary>
    public Vector3 GenerateRandomVectorInCircle(float length) => GenerateRandomShiftPosition(1).Direction() * length;

    /// <inheritdoc cref="GenerateRandomVectorInCircle(float)"/>
    public Vector3 GenerateRandomVectorInCircle(float minLength, float maxLength) =>
        GenerateRandomVectorInCircle(1) * Random.Between(minLength, maxLength);

    /// <summary>Points crowd towards the middle.</summary>
    public Vector2 GetRandomPointInCircle(float circleRadius)
    {
        var radius = Random.Part() * circleRadius;
        var (sin, cos) = MathF.SinCos(Random.Part() * MathF.Tau);
        return new Vector2(sin, cos) * radius;
    }

    private static EntityTemplate TemplateOf(ParticleTypeEnum kind, float radius, ParticlesSettings settings) => new EntityTemplate()
        .With(new ParticleLookComponentData(kind))
        .With(new Body(radius, Damping: settings.Damping))
        .With(new ProximityCircle(radius, (uint)CollisionLayerEnum.Particle))
        .With<LayerCleanupComponentData>();
}
