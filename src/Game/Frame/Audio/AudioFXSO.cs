namespace Quenvell.Data;

/// <summary>How a burst of the interface sounds.</summary>
public sealed class AudioFXSO : IConfigurationAsset
{
    /// <summary>For how many seconds new particles are listened for.</summary>
    public float TimeOut { get; set; }

    /// <summary>Milliseconds between the sound of a particle's start and that of its arrival.</summary>
    public int DelayBetweenStartAndStop { get; set; }
}
