namespace Quenvell.Data;

public sealed class LayerConfigurationSO : IConfigurationAsset
{
    public LayerTypeEnum LayerType { get; set; }

    /// <summary>The particles that drift in the layer.</summary>
    public List<ParticleConfigurationSO> Particles { get; set; } = [];
}
