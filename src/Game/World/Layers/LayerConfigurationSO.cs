namespace Quenvell.Data;

/// <summary>A layer.</summary>
public sealed class LayerConfigurationSO : IConfigurationAsset
{
    /// <summary>Which layer it is.</summary>
    public LayerTypeEnum LayerType { get; set; }

    /// <summary>What the player reads.</summary>
    public string LayerName { get; set; } = "";

    /// <summary>Its size as a power of ten, in metres.</summary>
    public int LayerScale { get; set; }

    /// <summary>What drifts there.</summary>
    public List<ParticleConfigurationSO> Particles { get; set; } = [];
}
