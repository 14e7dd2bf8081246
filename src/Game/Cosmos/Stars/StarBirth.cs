namespace Quenvell.Game;

/// <summary>The animation in which a star appears: matter falls together and begins to shine.</summary>
/// <param name="Part">How much of the animation is over, from 0 to 1.</param>
internal readonly record struct StarBirth(float Part)
{
    /// <summary>Part of the animation after which the star begins to shine.</summary>
    public const float Ignition = 0.38f;

    /// <summary>How far the matter has fallen together, from 0 to 1. This is complete when the star begins to shine.</summary>
    public float Squeezed => Ease.CubicIn.At(Math.Min(1, Part / Ignition));

    /// <summary>Brightness of the star, from 0 to 1.</summary>
    public float Light => Math.Clamp((Part - Ignition) / (1 - Ignition), 0, 1);

    /// <summary>Radius relative to the final one. The star overshoots it for a moment.</summary>
    public float Size => Ease.BackOut.At(Light);

    /// <summary>Additional brightness, which is greatest when the star begins to shine.</summary>
    public float Flare => 2.5f * (1 - Light) * (1 - Light);
}
