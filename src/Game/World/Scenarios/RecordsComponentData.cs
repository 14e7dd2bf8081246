namespace Quenvell.Game.ECS;

/// <summary>What the world's systems build a layer from. Written by steps of scenarios, and never saved.</summary>
public sealed class RecordsComponentData
{
    /// <summary>The layer that the world shows, or to which it is changing.</summary>
    public LayerTypeEnum CurrentLayerType { get; internal set; }

    /// <summary>The particles that appear in the layer.</summary>
    public IReadOnlyList<ParticleConfigurationSO> Particles { get; internal set; } = [];

    /// <summary>The buildings of all layers.</summary>
    public IReadOnlyList<StructureContainer> Structures { get; internal set; } = [];
}
