namespace Corvamere.Engine;

/// <summary>A sound that was started and can still be changed, paused and stopped. Nothing about its volume jumps, since that
/// clicks: from silent to full it takes at least a quarter of a second.</summary>
public sealed class PlayingSound
{
    public const float ShortestFade = 0.25f;

    private readonly IAudioVoice _voice;
    private AudioLevels _levels;
    private float _volume;
    private float _presence;
    private float _fade;
    private bool _isPaused;
    private bool _isStopped;

    internal PlayingSound(AudioClip clip, double startedAt, IAudioVoice voice, AudioLevels levels, float fadeIn)
    {
        (Clip, StartedAt, _voice, _volume, _fade) = (clip, startedAt, voice, levels.Volume, fadeIn);
        _presence = fadeIn > 0 ? 0 : 1;
        _levels = levels with { Volume = _volume * _presence };
    }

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
    public void Pause(float fade = ShortestFade) => (_isPaused, _fade) = (true, fade);

    /// <summary>Goes on where it was paused.</summary>
    public void Resume(float fade = ShortestFade)
    {
        (_isPaused, _fade) = (false, fade);
        _voice.Resume();
    }

    public void Stop(float fade = ShortestFade) => (_isStopped, _fade) = (true, fade);

    internal void Change(AudioLevels wanted)
    {
        var isLeaving = _isStopped || _isPaused;
        _presence = Approach(_presence, isLeaving ? 0 : 1, _fade);
        _volume = Approach(_volume, wanted.Volume, ShortestFade);

        // One that comes and one that goes are together as loud as one alone.
        var levels = wanted with { Volume = _volume * MathF.Sin(_presence * MathF.PI / 2) };
        if (levels != _levels) _voice.Change(levels);
        _levels = levels;
        if (_presence > 0 || !isLeaving) return;
        if (_isStopped) _voice.Stop();
        else _voice.Pause();
    }

    private static float Approach(float from, float to, float seconds)
    {
        var step = GameTime.TickSeconds / Math.Max(seconds, ShortestFade) + 1e-6f;
        return from + Math.Clamp(to - from, -step, step);
    }
}
