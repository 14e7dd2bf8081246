namespace Quenvell.Game;

/// <summary>Tells the gravitons around the player from those that are out of his sight.</summary>
public sealed class SeenGravitons(GameECSViewsManager views, TilesSettings tiles)
{
    /// <summary>Where there are particles in the world, it gathers those.</summary>
    public bool IsNear(GravitonData graviton)
    {
        var away = graviton.TilePosition - views.CurrentTilePosition;
        return graviton.ActiveLayer == views.CurrentLayerType && Math.Max(Math.Abs(away.X), Math.Abs(away.Y)) <= tiles.TilesFromCenterOfTileArea;
    }
}
