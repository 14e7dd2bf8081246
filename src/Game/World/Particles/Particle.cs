namespace Quenvell.Data;

/// <summary>A kind of particle and the resource it yields.</summary>
public sealed class Particle
{
    /// <summary>The kind of particle.</summary>
    public ParticleTypeEnum ParticleType { get; set; }

    /// <summary>The resource.</summary>
    public ResourceTypeEnum ResourceType { get; set; }
}
