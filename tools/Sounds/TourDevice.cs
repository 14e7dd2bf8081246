/*
 * Stands in for the audio output while the mixer runs: each Play notes a voice with its start
 * time, and each Change adds a volume to that voice. Mix then reads the clips, shapes them with
 * these volumes and adds them up. Now must be moved on from outside, as all times come from it.
 */
using Corvamere.Engine;

namespace Corvamere.Sounds;

/// <summary>Remembers how loud each voice was at each tick, and mixes them afterwards.</summary>
internal sealed class TourDevice : IAudioDevice
{
    /// <summary>What the sound library takes away in the middle between the speakers.</summary>
    private const double Centre = 0.6875;

    private readonly List<Voice> _voices = [];

    public double Now { get; set; }

    public IAudioVoice Play(string file, bool isLoop, AudioLevels levels)
    {
        var voice = new Voice(this, Path.GetFileName(file), levels);
        _voices.Add(voice);
        return voice;
    }

    public Sound Mix(ClipFolder folder)
    {
        var mix = Sound.Stereo;
        foreach (var voice in _voices) mix.Add(folder.Read(voice.File, isRing: false).Times(voice.Loudness), voice.Start);
        return mix.Louder(20 * Math.Log10(Centre));
    }

    private sealed class Voice(TourDevice device, string file, AudioLevels first) : IAudioVoice
    {
        /// <summary>
        /// Times count from the start of the voice, as Curve does. The entry at 0 means there is
        /// always a volume to find.
        /// </summary>
        private readonly List<(double At, float Volume)> _volumes = [(0, first.Volume)];

        public string File { get; } = file;

        public double Start { get; } = device.Now;

        public bool IsPlaying { get; private set; } = true;

        /// <summary>
        /// The last change at or before t counts: with 0.8 at 0 and 0.4 at 0.5, t = 0.3 gives 0.8.
        /// </summary>
        public Curve Loudness => new(t => _volumes[Math.Max(0, _volumes.FindLastIndex(v => v.At <= t))].Volume);

        public void Change(AudioLevels levels) => _volumes.Add((device.Now - Start, levels.Volume));

        public void Pause() { }

        public void Resume() { }

        public void Stop() => IsPlaying = false;
    }
}
