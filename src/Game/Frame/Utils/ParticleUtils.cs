namespace Corvamere.Utils.ECS;

/// <summary>Chooses the particles and effects that show a change of resources.</summary>
public static class ParticleUtils
{
    /// <summary>
    /// Chooses the particles that fly when resources are paid or received. Their number is limited, and their kinds are random, weighted by the amounts.
    /// Negative amounts count like positive ones.
    /// </summary>
    public static ResourceTypeEnum[] GetParticlesToSpawnAnimations(
        Dictionary<ResourceTypeEnum, int> resources, int collectAnimationParticlesLimit, SeededRandom random)
    {
        var total = resources.Values.Sum(static amount => Math.Abs((long)amount));
        var particles = new ResourceTypeEnum[Math.Clamp(total, 0, collectAnimationParticlesLimit)];
        for (var i = 0; i < particles.Length; i++)
        {
            var unit = (long)(random.Part() * (double)total);
            foreach (var (resource, amount) in resources)
            {
                unit -= Math.Abs((long)amount);
                if (unit >= 0) continue;
                particles[i] = resource;
                break;
            }
        }

        return particles;
    }

    /// <summary>The effect in the interface for a reward of this resource, or None.</summary>
    public static UIFXTypeEnum ResourceToUIFXType(ResourceTypeEnum resource) => resource switch
    {
        ResourceTypeEnum.Quark => UIFXTypeEnum.QuarkBurst,
        ResourceTypeEnum.Nucleon => UIFXTypeEnum.NucleonBurst,
        ResourceTypeEnum.Electron => UIFXTypeEnum.ElectronBurst,
        ResourceTypeEnum.Hydrogen => UIFXTypeEnum.HydrogenBurst,
        ResourceTypeEnum.Helium => UIFXTypeEnum.HeliumBurst,
        ResourceTypeEnum.Lithium => UIFXTypeEnum.LithiumBurst,
        ResourceTypeEnum.Carbon => UIFXTypeEnum.CarbonBurst,
        ResourceTypeEnum.Nitrogen => UIFXTypeEnum.NitrogenBurst,
        ResourceTypeEnum.Oxygen => UIFXTypeEnum.OxygenBurst,
        ResourceTypeEnum.Sodium => UIFXTypeEnum.SodiumBurst,
        ResourceTypeEnum.Aluminium => UIFXTypeEnum.AluminumBurst,
        ResourceTypeEnum.Silicon => UIFXTypeEnum.SiliconBurst,
        ResourceTypeEnum.Sulfur => UIFXTypeEnum.SulfurBurst,
        ResourceTypeEnum.Chlorine => UIFXTypeEnum.ChlorineBurst,
        ResourceTypeEnum.Iron => UIFXTypeEnum.IronBurst,
        ResourceTypeEnum.Nickel => UIFXTypeEnum.NickelBurst,
        ResourceTypeEnum.Carbon12 => UIFXTypeEnum.Carbon12Burst,
        ResourceTypeEnum.Oxygen16 => UIFXTypeEnum.Oxygen16Burst,
        ResourceTypeEnum.Nitrogen15 => UIFXTypeEnum.Nitrogen15Burst,
        ResourceTypeEnum.Thorium232 => UIFXTypeEnum.Thorium232Burst,
        ResourceTypeEnum.Helium3 => UIFXTypeEnum.Helium3Burst,
        ResourceTypeEnum.Hydrogen2 => UIFXTypeEnum.Hydrogen2Burst,
        _ => UIFXTypeEnum.None,
    };
}
