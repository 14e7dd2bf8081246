namespace Corvamere.Engine;

/// <summary>Plays nothing. Loops count as playing until they are stopped; all other sounds end at once.</summary>
public sealed class SilentAudioDevice : IAudioDevice
{
    internal static IAudioVoice Ended { get; } = new Voice(isPlaying: false);

    public IAudioVoice Play(string file, bool isLoop, AudioLevels levels) => new Voice(isLoop);

    private sealed class Voice(bool isPlaying) : IAudioVoice
    {
        public bool IsPlaying { get; private set; } = isPlaying;

        public void Change(AudioLevels levels) { }

        public void Stop() => IsPlaying = false;
    }
}
