namespace Corvamere.Engine;

/// <summary>Clips that share limits on how many of them sound at the same time.</summary>
public sealed class AudioClipGroup
{
    /// <summary>
    /// Music plays at <see cref="AudioMixer.AmbientVolume"/> and becomes softer during other sounds. Everything else plays at
    /// <see cref="AudioMixer.SFXVolume"/>.
    /// </summary>
    public bool IsMusic { get; init; }

    /// <summary>Number of clips that may start within a second, and number of loops in the world that are heard at the same time.</summary>
    public int AtOnce { get; init; } = 1;

    /// <summary>Least number of seconds between two plays of the same clip.</summary>
    public double Gap { get; init; }

    /// <summary>Decibels by which the music becomes softer while a clip of this group plays.</summary>
    public double StepBack { get; init; }

    public Dictionary<string, AudioClip> Clips { get; init; } = [];
}
