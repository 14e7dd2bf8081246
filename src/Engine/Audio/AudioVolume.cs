namespace Corvamere.Engine;

/// <summary>A volume that the player sets.</summary>
public sealed class AudioVolume
{
    /// <summary>The ratio of a muted volume: -80 dB.</summary>
    public const float Muted = 0.0001f;

    public float Ratio { get; set => field = Math.Clamp(value, Muted, 1); } = 1;
}
