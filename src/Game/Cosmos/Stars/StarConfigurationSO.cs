namespace Quenvell.Data;

/// <summary>A kind of star.</summary>
public sealed class StarConfigurationSO : IConfigurationAsset
{
    /// <summary>Seconds until it shines.</summary>
    public float BuildTime { get; set; }

    /// <summary>Seconds that it shines.</summary>
    public float MaxLifeTime { get; set; }

    /// <summary>Seconds that it explodes.</summary>
    public float NovaTime { get; set; }

    /// <summary>How far it bends space, in world units.</summary>
    public float Radius { get; set; }

    /// <summary>What it throws out.</summary>
    public Dictionary<ParticleTypeEnum, int> ParticlesToSpawnUponExplosion { get; set; } = [];
}
