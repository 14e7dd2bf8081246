namespace Quenvell.Data;

public sealed class AudioFilesSO : IConfigurationAsset
{
    public Dictionary<AudioClipTypeEnum, AudioFileSO> AudioClips { get; set; } = [];

    /// <summary>Template of a sound at a place in the world.</summary>
    public string ECSAudioSource { get; set; } = "";
}
