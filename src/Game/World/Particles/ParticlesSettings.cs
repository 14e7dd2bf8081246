namespace Quenvell.Game;

/// <summary>How particles appear and drift.</summary>
public sealed class ParticlesSettings
{
    /// <summary>Number of attempts to create a particle on each new tile. Attempts that choose a photon create nothing.</summary>
    public int ParticleCount { get; set; } = 100;

    /// <summary>Greatest difference of a particle's size from 1.</summary>
    public float RandomParticleUniformScaleValue { get; set; }

    /// <summary>Share of its speed that a particle loses per second. Without it, particles would leave a field in which the player rests.</summary>
    public float Damping { get; set; }

    /// <summary>Speed along each axis above which a particle is slowed down.</summary>
    public Vector3 ParticleVelocityLimit { get; set; } = new(30);

    /// <summary>Divisor for speeds above the limit, applied in every step.</summary>
    public float ParticleVelocityDiscountFactor { get; set; } = 1;
}
