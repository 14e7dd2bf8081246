/*
 * Sends loops to the stream feeder and other sounds to a set of voices that is loaded once for
 * each file. Both answer null for a file that can't be played, and the caller then gets a voice
 * that has ended. Without a sound device, Play hands over to the silent device and the library
 * isn't asked to load anything.
 */
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Plays through the machine's speakers. If there are none, this is logged once and the game stays silent.</summary>
public sealed class RaylibAudioDevice : IAudioDevice, IDisposable
{
    /// <summary>
    /// Null marks a file that failed to load, so that it isn't loaded again at each Play.
    /// </summary>
    private readonly Dictionary<string, SoundVoices?> _sounds = [];
    private readonly HashSet<string> _unreadable = [];
    private readonly StreamFeeder _streams = new();
    private readonly ILogger _logger;
    private readonly bool _isReady;

    public RaylibAudioDevice(ILogger<RaylibAudioDevice> logger)
    {
        _logger = logger;
        AlsaMessages.Silence();
        Raylib.SetTraceLogLevel(TraceLogLevel.None); // The game logs a missing device itself.
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Info);
        _isReady = Raylib.IsAudioDeviceReady();
        if (!_isReady) _logger.LogWarning("There is no sound device; the game stays silent.");
    }

    /// <summary>Silences everything at once, for example while the window is minimised.</summary>
    public bool IsMuted
    {
        set
        {
            if (_isReady) Raylib.SetMasterVolume(value ? 0 : 1);
        }
    }

    public IAudioVoice Play(string file, bool isLoop, AudioLevels levels)
    {
        if (!_isReady) return new SilentAudioDevice().Play(file, isLoop, levels);
        // The fallback covers both branches, loops and single sounds.
        return (isLoop ? _streams.Play(file, levels) : Sounds(file)?.Play(levels)) ?? Unreadable(file);
    }

    public void Dispose()
    {
        if (!_isReady) return;
        // Streams and sounds are released while the device is still open.
        _streams.Dispose();
        foreach (var sound in _sounds.Values) sound?.Dispose();
        Raylib.CloseAudioDevice();
    }

    private SoundVoices? Sounds(string file)
    {
        if (_sounds.TryGetValue(file, out var known)) return known;
        var sound = Raylib.LoadSound(file);
        return _sounds[file] = Raylib.IsSoundValid(sound) ? new SoundVoices(sound) : null;
    }

    private IAudioVoice Unreadable(string file)
    {
        // Add returns false for a file that is already in the set, so each file is logged once.
        if (_unreadable.Add(file)) _logger.LogWarning("{File} can't be played.", Path.GetFileName(file));
        return SilentAudioDevice.Ended;
    }
}
