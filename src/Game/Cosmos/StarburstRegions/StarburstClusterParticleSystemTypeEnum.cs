/*
 * Tells stars from clouds among particle systems; a field never set reads as None.
 */
namespace Quenvell.Data;

public enum StarburstClusterParticleSystemTypeEnum
{
    None = 0,
    Stars = 1,
    Clouds = 2,
}
