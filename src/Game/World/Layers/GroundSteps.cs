namespace Quenvell.Game;

/// <summary>What every layer starts with: its records, the tile area and the tiles.</summary>
internal sealed class GroundSteps : ILayerSteps
{
    public IEnumerable<LayerStep> StepsFor(LayerBuild build) =>
    [
        new(LayerStepPlace.View, SystemTypeEnum.RecordsSystem, new RecordsSystemParameters { GameEcsViewType = GameECSViewTypeEnum.LayerView }),
        new(LayerStepPlace.Layer, SystemTypeEnum.RecordsSystem, new LayerConfigurationSystemParameters
        {
            CurrentLayerType = build.Configuration.LayerType,
            PreviousLayerType = build.PreviousLayerType,
            LayerConfiguration = build.Configuration.Particles,
        }),
        new(LayerStepPlace.Area, SystemTypeEnum.LayerSystem, new LayerSystemParameters { TilePosition = build.TilePosition }),
        new(LayerStepPlace.Tiles, SystemTypeEnum.TilesSystem, new TilesSystemParameters()),
        new(LayerStepPlace.TilesSpawned, SystemTypeEnum.TileBufferIsSpawnedSetterSystem, new TileBufferIsSpawnedSetterSystemParameters()),
    ];
}
