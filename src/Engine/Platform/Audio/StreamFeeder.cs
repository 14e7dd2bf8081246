/*
 * Keeps a list of looping streams that a timer refills in the background. Play adds a voice, and
 * Stop or Dispose takes it out and unloads its stream. The lock guards the list and keeps a stream
 * from being unloaded while Feed updates it.
 */
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>
/// Plays loops as streams, since only streams repeat without a gap. A thread of the pool feeds them, because a long frame, as at every loading screen, would
/// interrupt the sound.
/// </summary>
internal sealed class StreamFeeder : IDisposable
{
    private const int BufferFrames = 16384; // A third of a second.

    /// <summary>
    /// Several ticks fit into one buffer, so a skipped tick doesn't interrupt the sound.
    /// </summary>
    private static readonly TimeSpan Period = TimeSpan.FromMilliseconds(50);

    private readonly List<Voice> _voices = [];
    private readonly Lock _lock = new();
    private readonly Timer _timer;

    public StreamFeeder() => _timer = new Timer(_ => Feed(), null, Period, Period);

    public IAudioVoice? Play(string file, AudioLevels levels)
    {
        lock (_lock)
        {
            // The size applies to streams loaded afterwards, so it is set before loading.
            Raylib.SetAudioStreamBufferSizeDefault(BufferFrames);
            var music = Raylib.LoadMusicStream(file);
            if (!Raylib.IsMusicValid(music)) return null;
            var voice = new Voice(this, music);
            voice.Change(levels);
            Raylib.PlayMusicStream(music);
            Raylib.UpdateMusicStream(music);
            _voices.Add(voice);
            return voice;
        }
    }

    public void Dispose()
    {
        // Disposing the timer doesn't wait for a running tick. The lock does, and a later tick
        // finds an empty list.
        _timer.Dispose();
        lock (_lock)
        {
            foreach (var voice in _voices) voice.Unload();
            _voices.Clear();
        }
    }

    private void Feed()
    {
        // A tick that finds the lock taken, for example while Play loads a file, is skipped
        // instead of blocking a thread of the pool.
        if (!_lock.TryEnter()) return;
        try
        {
            foreach (var voice in _voices) voice.Feed();
        }
        finally
        {
            _lock.Exit();
        }
    }

    private void Remove(Voice voice)
    {
        lock (_lock)
        {
            // Only the call that finds the voice in the list unloads it, so a second Stop does
            // nothing.
            if (_voices.Remove(voice)) voice.Unload();
        }
    }

    private sealed class Voice(StreamFeeder owner, Music music) : IAudioVoice
    {
        public bool IsPlaying { get; private set; } = true;

        public void Feed() => Raylib.UpdateMusicStream(music);

        public void Unload()
        {
            IsPlaying = false;
            Raylib.UnloadMusicStream(music);
        }

        public void Change(AudioLevels levels)
        {
            // After Unload the stream no longer exists and must not be changed.
            if (!IsPlaying) return;
            Raylib.SetMusicVolume(music, levels.Volume);
            Raylib.SetMusicPitch(music, levels.Pitch);
            Raylib.SetMusicPan(music, RaylibPan.Of(levels));
        }

        public void Stop() => owner.Remove(this);
    }
}
