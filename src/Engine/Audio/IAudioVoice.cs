namespace Corvamere.Engine;

/// <summary>One sound that an audio device plays.</summary>
public interface IAudioVoice
{
    /// <summary>False once the sound has ended or was stopped.</summary>
    bool IsPlaying { get; }

    void Change(AudioLevels levels);

    void Stop();
}
