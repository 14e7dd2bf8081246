namespace Quenvell.Data;

public sealed class StarConfigurationSO : IConfigurationAsset
{
    /// <summary>Seconds until the star shines.</summary>
    public float BuildTime { get; set; }

    /// <summary>Seconds that the star shines.</summary>
    public float MaxLifeTime { get; set; }

    /// <summary>Seconds of the explosion.</summary>
    public float NovaTime { get; set; }

    /// <summary>Radius of the star and of the well that it bends into space, in world units.</summary>
    public float Radius { get; set; }

    public Dictionary<ParticleTypeEnum, int> ParticlesToSpawnUponExplosion { get; set; } = [];
}
