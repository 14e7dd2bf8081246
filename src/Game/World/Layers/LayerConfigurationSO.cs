namespace Quenvell.Data;

/// <summary>A layer.</summary>
public sealed class LayerConfigurationSO : IConfigurationAsset
{
    /// <summary>Which layer it is.</summary>
    public LayerTypeEnum LayerType { get; set; }

    /// <summary>What drifts there.</summary>
    public List<ParticleConfigurationSO> Particles { get; set; } = [];
}
