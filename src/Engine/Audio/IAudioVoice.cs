namespace Corvamere.Engine;

/// <summary>One sound on its way through the speakers.</summary>
public interface IAudioVoice
{
    /// <summary>False once it has ended or was stopped; a paused voice still plays.</summary>
    bool IsPlaying { get; }

    void Change(AudioLevels levels);

    void Pause();

    void Resume();

    void Stop();
}
