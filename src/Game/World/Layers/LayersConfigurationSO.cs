namespace Quenvell.Data;

public sealed class LayersConfigurationSO : IConfigurationAsset
{
    public List<LayerConfigurationSO> Layers { get; set; } = [];

    /// <summary>The resource of each kind of particle.</summary>
    public List<Particle> Particles { get; set; } = [];
}
