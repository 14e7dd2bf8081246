namespace Quenvell.Game.ECS;

/// <summary>A populated piece of the ground.</summary>
public sealed class TileBufferElementData(Vector2Int tilePosition, Vector2Int size)
{
    public Vector2Int TilePosition { get; } = tilePosition;

    /// <summary>From and to along the world's x.</summary>
    public Vector2 WidthBoundaries { get; } = new(tilePosition.X * size.X, (tilePosition.X + 1) * size.X);

    /// <summary>From and to along the world's z.</summary>
    public Vector2 HeightBoundaries { get; } = new(tilePosition.Y * size.Y, (tilePosition.Y + 1) * size.Y);

    /// <summary>Its particles and fields are there.</summary>
    public bool IsSpawned { get; set; }
}

/// <summary>Every tile that is populated now, in the order in which they came.</summary>
public sealed class TilesComponentData
{
    private readonly List<TileBufferElementData> _tiles = [];

    // Over a solar system nobody takes tiles away, and the player crosses several in a second.
    private readonly HashSet<Vector2Int> _known = [];

    private readonly List<Vector2Int> _left = [];

    public IReadOnlyList<TileBufferElementData> Tiles => _tiles;

    public void PopulateTileBuffer(Vector2Int tile, Vector2Int size)
    {
        if (_known.Add(tile)) _tiles.Add(new TileBufferElementData(tile, size));
    }

    /// <summary>Takes out the tiles that are not among those to keep, and says which. The answer is good until the next time.</summary>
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
