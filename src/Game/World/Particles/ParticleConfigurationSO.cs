namespace Quenvell.Data;

/// <summary>A kind of particle that appears in a layer.</summary>
public sealed class ParticleConfigurationSO : IConfigurationAsset
{
    public ParticleTypeEnum ParticleType { get; set; }

    public ResourceTypeEnum ResourceType { get; set; }

    public ParticleBehaviourTypeEnum ParticleBehaviourType { get; set; }

    /// <summary>How often the particle appears, compared with others of the same behaviour.</summary>
    public int SpawnWeight { get; set; }

    /// <summary>Initial speed in world units per second.</summary>
    public float MovementSpeed { get; set; }
}
