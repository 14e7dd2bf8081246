namespace Quenvell.Game.ECS;

public sealed class RecordsSystemParameters : IAppliedParameters<RecordsComponentData>
{
    public GameECSViewTypeEnum GameEcsViewType;

    public void Apply(RecordsComponentData target) => target.CurrentGameECSViewType = GameEcsViewType;
}

/// <summary>Sets the size of a tile in world units.</summary>
public sealed class GridSystemParameters : IAppliedParameters<RecordsComponentData>
{
    public int Width;

    public int Height;

    public void Apply(RecordsComponentData target) => target.GridSize = new Vector2Int(Width, Height);
}

/// <summary>Sets the current layer and the particles that appear there.</summary>
public sealed class LayerConfigurationSystemParameters : IAppliedParameters<RecordsComponentData>
{
    public LayerTypeEnum CurrentLayerType;

    public LayerTypeEnum PreviousLayerType;

    public IReadOnlyList<ParticleConfigurationSO> LayerConfiguration = [];

    public void Apply(RecordsComponentData target)
    {
        target.CurrentLayerType = CurrentLayerType;
        target.PreviousLayerType = PreviousLayerType;
        target.Replace(LayerConfiguration);
    }
}
