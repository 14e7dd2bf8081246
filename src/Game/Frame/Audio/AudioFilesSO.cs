namespace Quenvell.Data;

/// <summary>All sounds and pieces of music.</summary>
public sealed class AudioFilesSO : IConfigurationAsset
{
    public Dictionary<AudioClipTypeEnum, AudioFileSO> AudioClips { get; set; } = [];

    /// <summary>The template of a sound that has a place in the world.</summary>
    public string ECSAudioSource { get; set; } = "";
}
