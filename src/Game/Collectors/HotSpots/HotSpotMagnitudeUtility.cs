namespace Quenvell.Utils;

/// <summary>How far tiles are from the middle of a layer, as the playable area counts it.</summary>
public static class HotSpotMagnitudeUtility
{
    /// <summary>In tiles. Each quarter of the layer measures in its own way, which decides what tiles at the border are still in play.</summary>
    public static float GetTileMagnitudePositionWithRespectToQuadrant(Vector2Int tile)
    {
        var x = tile.X < 0 && tile.Y < 0 ? tile.X : tile.X + 0.5f;
        var y = tile.X < 0 ? tile.Y : tile.Y < 0 ? tile.Y + 0.33f : tile.Y + 0.5f;
        return new Vector2(x, y).Length();
    }

    /// <param name="tile">The tile.</param>
    /// <param name="radius">Of the playable area, in tiles.</param>
    public static bool IsPlayable(Vector2Int tile, int radius) =>
        GetTileMagnitudePositionWithRespectToQuadrant(tile) + 0.5f <= radius + (tile.Y <= 0 ? 1 : 0);
}
