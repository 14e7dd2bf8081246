namespace Quenvell.UI;

/// <summary>Plays a burst from a place on the screen or in the world to a part of the interface.</summary>
public sealed class UIFXPlayParticleSignal
{
    public UIFXTypeEnum Type;

    public SceneObject? EmitterRect;

    public SceneObject? OriginWorld;

    public UITypeEnum Target;
}

/// <summary>A burst has begun. The list of its particles is the live one.</summary>
public sealed class UIFXPlaySignal
{
    public UIFXTypeEnum Type;

    public required System.Collections.ICollection Particles;
}
