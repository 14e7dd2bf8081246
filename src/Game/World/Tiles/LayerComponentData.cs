namespace Quenvell.Game.ECS;

/// <summary>The square of tiles around the one that the player is over. Only these are populated.</summary>
public sealed class LayerComponentData(TilesSettings settings)
{
    private readonly List<Vector2Int> _tiles = [];

    public Vector2Int CurrentTilePosition { get; private set; }

    /// <summary>Column by column; the middle one is the current tile.</summary>
    public IReadOnlyList<Vector2Int> Tiles => _tiles;

    public void MoveTo(Vector2Int tile)
    {
        var reach = settings.TilesFromCenterOfTileArea;
        CurrentTilePosition = tile;
        _tiles.Clear();
        for (var x = -reach; x <= reach; x++)
        {
            for (var y = -reach; y <= reach; y++) _tiles.Add(tile + new Vector2Int(x, y));
        }
    }
}
