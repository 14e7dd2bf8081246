namespace Quenvell.Game;

/// <summary>How particles fly to whoever collects them.</summary>
public sealed class CollectAnimationSettings
{
    /// <summary>Seconds of one flight.</summary>
    public float CollectAnimationDuration { get; set; } = 1;

    /// <summary>Seconds within which the particles of a burst set off.</summary>
    public float CollectAnimationDelay { get; set; } = 0.5f;

    /// <summary>The most particles in a burst.</summary>
    public int CollectAnimationParticlesLimit { get; set; } = 30;

    /// <summary>How far to each side a burst starts.</summary>
    public float RandomShiftSpawnPosition { get; set; } = 15;

    /// <summary>What the player catches and how often it circles him before it is his; the rest comes straight.</summary>
    public Dictionary<ResourceTypeEnum, float> Rounds { get; set; } = [];

    /// <summary>The size of bursts in space, where everything is large.</summary>
    public float AnimationScaleOnGalaxyLayer { get; set; } = 100;
}
