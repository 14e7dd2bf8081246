namespace Quenvell.Game.ECS;

/// <summary>The size of tiles and of the area around the player.</summary>
public sealed class TilesSettings
{
    /// <summary>Width of a tile in world units.</summary>
    public int GridWidth { get; set; } = 70;

    /// <summary>Depth of a tile in world units.</summary>
    public int GridHeight { get; set; } = 70;

    internal Vector2Int GridSize => new(GridWidth, GridHeight);

    /// <summary>Number of tiles on each side of the player's tile.</summary>
    public int TilesFromCenterOfTileArea { get; set; } = 2;
}
