namespace Quenvell.Game;

/// <summary>The effects that make up a starburst cluster.</summary>
public enum StarburstClusterParticleSystemTypeEnum
{
    None = 0,
    Stars = 1,
    Clouds = 2,
}
