namespace Quenvell.Game;

/// <summary>The layers, and which particle belongs to which resource.</summary>
public sealed class LayersModel
{
    private readonly LayersConfigurationSO _configuration;

    public LayersModel(LayersConfigurationSO configuration)
    {
        _configuration = configuration;
        foreach (var particle in configuration.Particles)
        {
            ParticleTypeByResourceTypeLookup[particle.ResourceType] = particle.ParticleType;
            ResourceTypeByParticleTypeLookup[particle.ParticleType] = particle.ResourceType;
        }
    }

    public IReadOnlyList<LayerConfigurationSO> Layers => _configuration.Layers;

    public IReadOnlyList<Particle> Particles => _configuration.Particles;

    public Dictionary<ResourceTypeEnum, ParticleTypeEnum> ParticleTypeByResourceTypeLookup { get; } = [];

    public Dictionary<ParticleTypeEnum, ResourceTypeEnum> ResourceTypeByParticleTypeLookup { get; } = [];

    /// <summary>Whether the layer exists, so that the player can travel there.</summary>
    public bool Contains(LayerTypeEnum layer) => _configuration.Layers.Exists(configuration => configuration.LayerType == layer);
}
