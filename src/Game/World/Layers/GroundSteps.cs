namespace Quenvell.Game;

/// <summary>The steps that every layer needs: its records, its area and its tiles.</summary>
internal sealed class GroundSteps : ILayerSteps
{
    private static readonly LayerStep[] Tiles =
    [
        new(LayerStepPlace.Tiles, SystemTypeEnum.TilesSystem, new TilesSystemParameters()),
        new(LayerStepPlace.TilesSpawned, SystemTypeEnum.TileBufferIsSpawnedSetterSystem, new TileBufferIsSpawnedSetterSystemParameters()),
    ];

    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => build.OnlyTiles ? Tiles :
    [
        new(LayerStepPlace.Layer, SystemTypeEnum.RecordsSystem, new LayerConfigurationSystemParameters { LayerConfiguration = build.Configuration }),
        new(LayerStepPlace.Area, SystemTypeEnum.LayerSystem, new LayerSystemParameters { TilePosition = build.TilePosition }),
        .. Tiles,
    ];
}
