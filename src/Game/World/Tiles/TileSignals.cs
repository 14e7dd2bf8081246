namespace Quenvell.Game;

/// <summary>The middle of the picture has come to another tile.</summary>
public sealed class ChangeTileSignal
{
    public Vector2Int TilePosition;
}

/// <summary>The size of a tile in world units.</summary>
public sealed class InitializeGridSizeSignal
{
    public int GridWidth;

    public int GridHeight;
}
