namespace Quenvell.UI;

/// <summary>Plays a burst from a place on the screen or in the world to a part of the interface.</summary>
public sealed class UIFXPlayParticleSignal
{
    public UIFXTypeEnum Type;

    public SceneObject? EmitterRect;

    public SceneObject? OriginWorld;

    public UITypeEnum Target;
}

/// <summary>A burst has begun.</summary>
public sealed class UIFXPlaySignal
{
    public UIFXTypeEnum Type;

    /// <summary>How many of its particles have set out so far.</summary>
    public required Func<int> Particles;
}
