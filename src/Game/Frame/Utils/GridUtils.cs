namespace Quenvell.Utils;

/// <summary>Places on the grid of tiles that covers the ground.</summary>
public static class GridUtils
{
    /// <summary>The tile that a place in the world lies on.</summary>
    public static Vector2Int WorldToTilePosition(Vector2Int gridSize, Vector3 worldPosition) =>
        new((int)MathF.Floor(worldPosition.X / gridSize.X), (int)MathF.Floor(worldPosition.Z / gridSize.Y));
}
