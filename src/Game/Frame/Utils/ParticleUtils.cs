namespace Corvamere.Utils.ECS;

/// <summary>Which particles and bursts show that resources change hands.</summary>
public static class ParticleUtils
{
    /// <summary>
    /// The kinds of the particles that fly when resources change hands: at most the limit, shared out by chance as the amounts
    /// are. What is taken may be negative, as in the wallet.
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

    /// <summary>The burst that a reward of this resource makes over the interface.</summary>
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
