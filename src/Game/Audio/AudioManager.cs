namespace Quenvell.Game;

/// <summary>Knows how everything that the game can ask for is to be played.</summary>
public sealed class AudioManager(AudioManager.Settings audioSettings)
{
    /// <summary>The template of a sound that has a place in the world.</summary>
    public string GetAudioECSPrefab => audioSettings.AudioFiles.ECSAudioSource;

    public AudioFileSO GetAudioFile(AudioClipTypeEnum type) => audioSettings.AudioFiles.AudioClips[type];

    public AudioFXSO GetAudioFX(UIFXTypeEnum type) => audioSettings.AudioFXsSo.AudioFXs[type];

    public sealed class Settings
    {
        public AudioFilesSO AudioFiles { get; set; } = new();

        public AudioFXsSO AudioFXsSo { get; set; } = new();
    }
}
