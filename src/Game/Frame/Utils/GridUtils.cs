namespace Quenvell.Utils;

/// <summary>The grid of tiles that covers the ground.</summary>
public static class GridUtils
{
    public static Vector2Int WorldToTilePosition(Vector2Int gridSize, Vector3 worldPosition) =>
        new((int)MathF.Floor(worldPosition.X / gridSize.X), (int)MathF.Floor(worldPosition.Z / gridSize.Y));
}
