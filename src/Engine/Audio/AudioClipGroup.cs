namespace Corvamere.Engine;

/// <summary>Clips that share the limits of what may sound together.</summary>
public sealed class AudioClipGroup
{
    /// <summary>Music plays at the volume "AmbientVolume" and steps back for others; the rest plays at "SFXVolume".</summary>
    public bool IsMusic { get; init; }

    /// <summary>How many may begin within a second, and how many loops of the world sound at a time.</summary>
    public int AtOnce { get; init; } = 1;

    /// <summary>Seconds between two of a kind.</summary>
    public double Gap { get; init; }

    /// <summary>By how many decibels the music steps back.</summary>
    public double StepBack { get; init; }

    public Dictionary<string, AudioClip> Clips { get; init; } = [];
}
