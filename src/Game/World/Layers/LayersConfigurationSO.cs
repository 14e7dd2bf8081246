namespace Quenvell.Data;

/// <summary>The layers and their particles.</summary>
public sealed class LayersConfigurationSO : IConfigurationAsset
{
    /// <summary>One for each layer.</summary>
    public List<LayerConfigurationSO> Layers { get; set; } = [];

    /// <summary>Which resource each kind of particle yields.</summary>
    public List<Particle> Particles { get; set; } = [];
}
