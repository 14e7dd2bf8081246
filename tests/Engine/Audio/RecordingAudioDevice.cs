/*
 * Stands in for the sound hardware, so tests can read what the mixer asked for.
 */
namespace Corvamere.Engine.Tests;

/// <summary>Records the voices that would be played.</summary>
internal sealed class RecordingAudioDevice : IAudioDevice
{
    /// <summary>
    /// Holds stopped voices too, in the order of their start, so indexes stay valid.
    /// </summary>
    public List<Voice> Voices { get; } = [];

    public IEnumerable<Voice> Playing => Voices.Where(voice => voice.IsPlaying);

    public IAudioVoice Play(string file, bool isLoop, AudioLevels levels)
    {
        var voice = new Voice(file) { Levels = levels };
        Voices.Add(voice);
        return voice;
    }

    internal sealed class Voice(string file) : IAudioVoice
    {
        public string File { get; } = file;
        public AudioLevels Levels { get; set; }
        /// <summary>
        /// Only Stop ends a voice; a clip's length has no effect here.
        /// </summary>
        public bool IsPlaying { get; private set; } = true;

        public void Change(AudioLevels levels) => Levels = levels;

        public void Stop() => IsPlaying = false;
    }
}
