namespace Quenvell.Game.ECS;

/// <summary>A tile of the ground.</summary>
public sealed class TileBufferElementData(Vector2Int tilePosition, Vector2Int size)
{
    public Vector2Int TilePosition { get; } = tilePosition;

    /// <summary>Minimum and maximum along the world's X axis.</summary>
    public Vector2 WidthBoundaries { get; } = new(tilePosition.X * size.X, (tilePosition.X + 1) * size.X);

    /// <summary>Minimum and maximum along the world's Z axis.</summary>
    public Vector2 HeightBoundaries { get; } = new(tilePosition.Y * size.Y, (tilePosition.Y + 1) * size.Y);

    /// <summary>Whether the tile has been filled with particles and fields.</summary>
    public bool IsSpawned { get; set; }
}

/// <summary>All current tiles, in the order in which they were added.</summary>
public sealed class TilesComponentData
{
    private readonly List<TileBufferElementData> _tiles = [];

    // A set for fast lookups. In a solar system tiles are never removed, and the player crosses several per second.
    private readonly HashSet<Vector2Int> _known = [];

    private readonly List<Vector2Int> _left = [];

    public IReadOnlyList<TileBufferElementData> Tiles => _tiles;

    public void PopulateTileBuffer(Vector2Int tile, Vector2Int size)
    {
        if (_known.Add(tile)) _tiles.Add(new TileBufferElementData(tile, size));
    }

    /// <summary>Removes all tiles except the given ones and returns the removed positions. The returned list is reused by the next call.</summary>
    public IReadOnlyList<Vector2Int> KeepOnly(IReadOnlyList<Vector2Int> kept)
    {
        _left.Clear();
        for (var i = _tiles.Count - 1; i >= 0; i--)
        {
            var tile = _tiles[i].TilePosition;
            if (kept.Contains(tile)) continue;
            _left.Add(tile);
            _known.Remove(tile);
            _tiles.RemoveAt(i);
        }

        return _left;
    }

    public void Clear()
    {
        _tiles.Clear();
        _known.Clear();
    }
}
