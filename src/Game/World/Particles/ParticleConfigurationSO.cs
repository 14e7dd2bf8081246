namespace Quenvell.Data;

/// <summary>A kind of particle that a layer brings forth.</summary>
public sealed class ParticleConfigurationSO : IConfigurationAsset
{
    /// <summary>The kind of particle.</summary>
    public ParticleTypeEnum ParticleType { get; set; }

    /// <summary>The resource it yields.</summary>
    public ResourceTypeEnum ResourceType { get; set; }

    /// <summary>How it enters the world.</summary>
    public ParticleBehaviourTypeEnum ParticleBehaviourType { get; set; }

    /// <summary>How often it comes, compared with others of the same behaviour.</summary>
    public int SpawnWeight { get; set; }

    /// <summary>Its speed at the start, in world units a second.</summary>
    public float MovementSpeed { get; set; }
}
