namespace Quenvell.Data;

/// <summary>How the game plays a clip. The balance between clips lies in their files.</summary>
public sealed class AudioFileSO : IConfigurationAsset
{
    /// <summary>Its name in the engine's library.</summary>
    public string Clip { get; set; } = "";

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set; } = 0.5f;

    /// <summary>2 is an octave higher.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Seconds of play before it sounds.</summary>
    public float Delay { get; set; }
}
