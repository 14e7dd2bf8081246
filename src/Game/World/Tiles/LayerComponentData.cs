namespace Quenvell.Game.ECS;

/// <summary>The square of tiles around the player's tile. Only these tiles have particles and fields.</summary>
public sealed class LayerComponentData(TilesSettings settings)
{
    private readonly List<Vector2Int> _tiles = [];

    /// <summary>Number of tiles on each side of the player's tile.</summary>
    public int Reach => settings.TilesFromCenterOfTileArea;

    /// <summary>The tiles in columns. The player's tile is in the middle of the list.</summary>
    public IReadOnlyList<Vector2Int> Tiles => _tiles;

    public void MoveTo(Vector2Int tile)
    {
        var reach = Reach;
        _tiles.Clear();
        for (var x = -reach; x <= reach; x++)
        {
            for (var y = -reach; y <= reach; y++) _tiles.Add(tile + new Vector2Int(x, y));
        }
    }
}
