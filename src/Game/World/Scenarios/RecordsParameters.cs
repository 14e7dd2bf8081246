namespace Quenvell.Game.ECS;

/// <summary>The view that is set up.</summary>
public sealed class RecordsSystemParameters : IAppliedParameters<RecordsComponentData>
{
    public GameECSViewTypeEnum GameEcsViewType;

    public void Apply(RecordsComponentData target) => target.CurrentGameECSViewType = GameEcsViewType;
}

/// <summary>The size of a tile.</summary>
public sealed class GridSystemParameters : IAppliedParameters<RecordsComponentData>
{
    public int Width;

    public int Height;

    public void Apply(RecordsComponentData target) => target.GridSize = new Vector2Int(Width, Height);
}

/// <summary>The layer that is set up, and the kinds of particles that live on it.</summary>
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
