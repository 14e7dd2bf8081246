namespace Quenvell.Data;

/// <summary>Sounds for the particles that fly through the interface in one burst.</summary>
public sealed class AudioFXSO : IConfigurationAsset
{
    /// <summary>Seconds during which new particles of the burst get a sound.</summary>
    public float TimeOut { get; set; }

    /// <summary>Milliseconds between a particle's start sound and its arrival sound.</summary>
    public int DelayBetweenStartAndStop { get; set; }
}
