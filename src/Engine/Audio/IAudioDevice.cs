namespace Corvamere.Engine;

/// <summary>Plays sounds. Without a sound card, <see cref="SilentAudioDevice"/> takes its place.</summary>
public interface IAudioDevice
{
    /// <summary>Starts a sound file in addition to those that already play. A loop repeats without a gap until it is stopped.</summary>
    IAudioVoice Play(string file, bool isLoop, AudioLevels levels);
}
