namespace Corvamere.Engine;

/// <summary>What makes sounds audible: a sound card, or silence where there is none.</summary>
public interface IAudioDevice
{
    /// <summary>Starts a sound file over whatever else sounds. A loop runs without a gap until it is stopped.</summary>
    IAudioVoice Play(string file, bool isLoop, AudioLevels levels);
}
