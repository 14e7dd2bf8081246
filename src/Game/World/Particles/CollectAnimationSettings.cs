namespace Quenvell.Game;

/// <summary>How particles fly to their collector.</summary>
public sealed class CollectAnimationSettings
{
    /// <summary>Seconds of one flight.</summary>
    public float CollectAnimationDuration { get; set; } = 1;

    /// <summary>Seconds within which all particles of a burst start.</summary>
    public float CollectAnimationDelay { get; set; } = 0.5f;

    /// <summary>Maximum number of particles in a burst.</summary>
    public int CollectAnimationParticlesLimit { get; set; } = 30;

    /// <summary>Greatest distance along each axis from the middle of a burst to the start of a particle.</summary>
    public float RandomShiftSpawnPosition { get; set; } = 15;

    /// <summary>Size of bursts in space, where all objects are larger.</summary>
    public float AnimationScaleOnGalaxyLayer { get; set; } = 100;
}
