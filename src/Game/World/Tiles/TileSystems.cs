/*
 * Updates the ground tiles in steps that pass data through shared objects. LayerSystem moves the
 * area, TilesSystem adds its missing tiles, and TileBufferIsSpawnedSetterSystem marks the whole
 * list as filled. New tiles have IsSpawned false between the last two steps, which tells them
 * apart from older ones.
 */
namespace Quenvell.Game.ECS;

public sealed class LayerSystemParameters : ISystemParameters
{
    public Vector2Int TilePosition;
}

/// <summary>Moves the area of tiles.</summary>
public sealed class LayerSystem(LayerComponentData area) : ScenarioSystem<LayerSystemParameters>(SystemTypeEnum.LayerSystem)
{
    protected override void Run(LayerSystemParameters parameters) => area.MoveTo(parameters.TilePosition);
}

public sealed class TilesSystemParameters : ISystemParameters;

/// <summary>Adds the missing tiles of the area.</summary>
public sealed class TilesSystem(LayerComponentData area, TilesComponentData tiles, TilesSettings settings)
    : ScenarioSystem<TilesSystemParameters>(SystemTypeEnum.TilesSystem)
{
    protected override void Run(TilesSystemParameters parameters)
    {
        // Known tiles are skipped and keep their IsSpawned. With a reach of 2 the area has 5 x 5 =
        // 25 tiles, so moving it by one column adds at most 5.
        foreach (var tile in area.Tiles) tiles.PopulateTileBuffer(tile, settings.GridSize);
    }
}

public sealed class TileBufferIsSpawnedSetterSystemParameters : ISystemParameters;

/// <summary>Marks all tiles as filled. Runs after the systems that fill new tiles.</summary>
public sealed class TileBufferIsSpawnedSetterSystem(TilesComponentData tiles)
    : ScenarioSystem<TileBufferIsSpawnedSetterSystemParameters>(SystemTypeEnum.TileBufferIsSpawnedSetterSystem)
{
    protected override void Run(TileBufferIsSpawnedSetterSystemParameters parameters)
    {
        foreach (var tile in tiles.Tiles) tile.IsSpawned = true;
    }
}
