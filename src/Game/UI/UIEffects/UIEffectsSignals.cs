namespace Quenvell.UI;

/// <summary>A button was pressed whose price the player can't pay.</summary>
public sealed record ShortageSignal(ResourceTypeEnum ResourceType, double Missing, Widget Button);

/// <summary>A button was pressed that waits for something else than a price.</summary>
public sealed record RefusalSignal(string Reason, Widget Button, Action? Way = null);

/// <summary>Plays a burst from a place on the screen or in the world to a part of the interface.</summary>
public sealed class UIFXPlayParticleSignal
{
    public UIFXTypeEnum Type;

    public SceneObject? EmitterRect;

    public SceneObject? OriginWorld;

    /// <summary>Of the world, where no object is.</summary>
    public Vector3? Place;

    public UITypeEnum Target;

    /// <summary>In place of a named part.</summary>
    public Widget? TargetRect;
}

/// <summary>Lets what the player has just got fly from where he took it to his balances, or what he gives away to whoever gets it.</summary>
public sealed class UIFXPlayRewardSignal
{
    public IReadOnlyCollection<ResourceTypeEnum> Resources = [];

    public Widget? EmitterRect;

    /// <summary>Of the world, where it comes out of no widget.</summary>
    public Vector3 Place;

    /// <summary>In place of the balances.</summary>
    public Widget? Receiver;
}

/// <summary>A burst has begun.</summary>
public sealed class UIFXPlaySignal
{
    public UIFXTypeEnum Type;

    /// <summary>How many of its particles have set out so far.</summary>
    public required Func<int> Particles;
}
