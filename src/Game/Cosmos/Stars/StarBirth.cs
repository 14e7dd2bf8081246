namespace Quenvell.Game;

/// <summary>How a star comes into being before the player's eyes: matter falls in upon itself, and then it is lit.</summary>
/// <param name="Part">How much of that is over, from 0 to 1.</param>
internal readonly record struct StarBirth(float Part)
{
    /// <summary>The part of its time until there is light.</summary>
    public const float Ignition = 0.38f;

    /// <summary>How far the matter has fallen in; 1 from the ignition on.</summary>
    public float Squeezed => Ease.CubicIn.At(Math.Min(1, Part / Ignition));

    /// <summary>From 0 to 1, beginning with the ignition.</summary>
    public float Light => Math.Clamp((Part - Ignition) / (1 - Ignition), 0, 1);

    /// <summary>As a part of its radius: it bursts forth, and calms down.</summary>
    public float Size => Ease.BackOut.At(Light);

    /// <summary>How much brighter than ever it shines.</summary>
    public float Flare => 2.5f * (1 - Light) * (1 - Light);
}
