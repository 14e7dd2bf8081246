namespace Quenvell.Game;

/// <summary>Sent when the middle of the picture moves to another tile.</summary>
public sealed class ChangeTileSignal
{
    public Vector2Int TilePosition;
}

/// <summary>Tells the size of a tile in world units.</summary>
public sealed class InitializeGridSizeSignal
{
    public int GridWidth;

    public int GridHeight;
}
