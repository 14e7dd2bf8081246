namespace Corvamere.Engine;

/// <summary>A sound that was started and can still be changed, paused and stopped. Its volume never jumps, since that clicks:
/// from silent to full it takes a quarter of a second.</summary>
public sealed class PlayingSound
{
    private const float VolumeStep = 4 * GameTime.TickSeconds + 1e-6f;

    private readonly IAudioVoice _voice;
    private AudioLevels _levels;
    private bool _isPaused;
    private bool _isStopped;

    internal PlayingSound(AudioClip clip, double startedAt, IAudioVoice voice, AudioLevels levels) =>
        (Clip, StartedAt, _voice, _levels) = (clip, startedAt, voice, levels);

    public AudioClip Clip { get; }

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    /// <summary>Where it sounds in the world; without a place it is as loud everywhere.</summary>
    public AudioPlace? Place { get; set; }

    /// <summary>False once it has ended or was told to stop; a paused sound still plays.</summary>
    public bool IsPlaying => !_isStopped && _voice.IsPlaying;

    internal double StartedAt { get; }

    internal bool HasEnded => !_voice.IsPlaying;

    /// <summary>Falls silent and stays where it is.</summary>
    public void Pause() => _isPaused = true;

    /// <summary>Goes on where it was paused.</summary>
    public void Resume()
    {
        if (!_isPaused) return;
        _isPaused = false;
        _voice.Resume();
    }

    public void Stop() => _isStopped = true;

    internal void Change(AudioLevels wanted)
    {
        var volume = _isStopped || _isPaused ? 0 : wanted.Volume;
        var levels = wanted with { Volume = _levels.Volume + Math.Clamp(volume - _levels.Volume, -VolumeStep, VolumeStep) };
        if (levels.Volume == 0 && _isStopped) _voice.Stop();
        else if (levels.Volume == 0 && _isPaused) _voice.Pause();
        if (levels == _levels) return;
        _levels = levels;
        _voice.Change(levels);
    }
}
