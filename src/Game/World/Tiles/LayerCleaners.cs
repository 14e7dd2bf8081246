namespace Quenvell.Game.ECS;

/// <summary>Marks an entity that is destroyed when another view is built.</summary>
public struct LayerCleanupComponentData;

/// <summary>The tile of an entity. The entity is destroyed when the tile is removed.</summary>
public struct TileOwnerComponentData
{
    public Vector2Int TilePosition;
}

public sealed class LayerCleanerSystemParameters : ISystemParameters;

/// <summary>Removes everything from the world before a view is built.</summary>
public sealed class LayerCleanerSystem(World world, TilesComponentData tiles)
    : ScenarioSystem<LayerCleanerSystemParameters>(SystemTypeEnum.LayerCleanerSystem)
{
    protected override void Run(LayerCleanerSystemParameters parameters)
    {
        world.Commands(PlaybackPoint.BeginSimulation).DestroyAll<LayerCleanupComponentData>();
        tiles.Clear();
    }
}

public sealed class TileNeighboursCleanerSystemParameters : ISystemParameters;

/// <summary>Removes tiles that are outside the current area, with all their entities.</summary>
public sealed class TileNeighboursCleanerSystem(World world, LayerComponentData area, TilesComponentData tiles)
    : ScenarioSystem<TileNeighboursCleanerSystemParameters>(SystemTypeEnum.TileNeighboursCleanerSystem)
{
    private readonly Query _owned = world.Query<TileOwnerComponentData>();

    protected override void Run(TileNeighboursCleanerSystemParameters parameters)
    {
        var left = tiles.KeepOnly(area.Tiles);
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var entities in _owned)
        {
            var owners = entities.Span<TileOwnerComponentData>();
            for (var i = 0; i < owners.Length; i++)
            {
                if (left.Contains(owners[i].TilePosition)) commands.Destroy(entities.Entities[i]);
            }
        }
    }
}
