namespace Quenvell.Game.ECS;

/// <summary>Parameters of a step that writes something into the records.</summary>
public interface IRecordsParameters : ISystemParameters
{
    void Apply(RecordsComponentData records);
}

/// <summary>Sets the current layer and the particles that appear there.</summary>
public sealed class LayerConfigurationSystemParameters : IRecordsParameters
{
    public required LayerConfigurationSO LayerConfiguration;

    public void Apply(RecordsComponentData records) =>
        (records.CurrentLayerType, records.Particles) = (LayerConfiguration.LayerType, LayerConfiguration.Particles);
}
