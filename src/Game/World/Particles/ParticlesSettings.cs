namespace Quenvell.Game;

/// <summary>How particles come into the world and drift there.</summary>
public sealed class ParticlesSettings
{
    /// <summary>How many are tried on each new tile. Photons count, but are left out.</summary>
    public int ParticleCount { get; set; } = 100;

    /// <summary>By how much their sizes differ from 1.</summary>
    public float RandomParticleUniformScaleValue { get; set; }

    /// <summary>The part of its speed that a particle loses in a second, so that a field where the player rests does not run dry.</summary>
    public float Damping { get; set; }

    /// <summary>The speed along each axis above which a particle is slowed down.</summary>
    public Vector3 ParticleVelocityLimit { get; set; } = new(30);

    /// <summary>What a speed above the limit is divided by, in every step.</summary>
    public float ParticleVelocityDiscountFactor { get; set; } = 1;
}
