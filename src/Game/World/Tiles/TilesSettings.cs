namespace Quenvell.Game.ECS;

/// <summary>How the ground is divided.</summary>
public sealed class TilesSettings
{
    /// <summary>Width of a tile in world units.</summary>
    public int GridWidth { get; set; } = 70;

    /// <summary>Depth of a tile in world units.</summary>
    public int GridHeight { get; set; } = 70;

    /// <summary>How many tiles are populated on each side of the current one.</summary>
    public int TilesFromCenterOfTileArea { get; set; } = 2;
}
