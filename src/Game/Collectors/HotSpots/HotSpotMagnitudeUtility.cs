namespace Quenvell.Utils;

/// <summary>Measures how far tiles are from the middle of a layer, to decide which of them belong to the playable area.</summary>
public static class HotSpotMagnitudeUtility
{
    /// <summary>Returns the distance in tiles. Each quadrant is measured differently, which decides about the tiles at the border.</summary>
    public static float GetTileMagnitudePositionWithRespectToQuadrant(Vector2Int tile)
    {
        var x = tile.X < 0 && tile.Y < 0 ? tile.X : tile.X + 0.5f;
        var y = tile.X < 0 ? tile.Y : tile.Y < 0 ? tile.Y + 0.33f : tile.Y + 0.5f;
        return new Vector2(x, y).Length();
    }

    /// <param name="radius">Radius of the playable area in tiles.</param>
    public static bool IsPlayable(Vector2Int tile, int radius) =>
        GetTileMagnitudePositionWithRespectToQuadrant(tile) + 0.5f <= radius + (tile.Y <= 0 ? 1 : 0);
}
