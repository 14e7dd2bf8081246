namespace Quenvell.Data;

/// <summary>A kind of particle and its resource.</summary>
public sealed class Particle
{
    public ParticleTypeEnum ParticleType { get; set; }

    public ResourceTypeEnum ResourceType { get; set; }
}
