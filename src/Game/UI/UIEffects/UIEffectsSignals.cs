namespace Quenvell.UI;

/// <summary>Plays an effect from a place on the screen or in the world to a part of the interface.</summary>
public sealed class UIFXPlayParticleSignal
{
    public UIFXTypeEnum Type;

    public SceneObject? EmitterRect;

    public SceneObject? OriginWorld;

    /// <summary>The origin as a position in the world, if there is no object.</summary>
    public Vector3? Place;

    public UITypeEnum Target;

    /// <summary>The target, if it isn't a part with a <see cref="UITypeEnum"/>.</summary>
    public Widget? TargetRect;
}

/// <summary>Lets resources that the player has just received fly to their balances.</summary>
public sealed class UIFXPlayRewardSignal
{
    public IReadOnlyCollection<ResourceTypeEnum> Resources = [];

    public Widget? EmitterRect;
}

public sealed class UIFXPlaySignal
{
    public UIFXTypeEnum Type;

    /// <summary>Returns how many of its particles have started so far.</summary>
    public required Func<int> Particles;
}
