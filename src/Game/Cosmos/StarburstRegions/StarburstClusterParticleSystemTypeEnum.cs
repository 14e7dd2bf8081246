namespace Quenvell.Data;

/// <summary>What a region of young stars is made of.</summary>
public enum StarburstClusterParticleSystemTypeEnum
{
    None = 0,
    Stars = 1,
    Clouds = 2,
}
