namespace Quenvell.Game;

/// <summary>Distinguishes the gravitons around the player from those out of sight.</summary>
public sealed class SeenGravitons(GameECSViewsManager views, LayerComponentData area)
{
    /// <summary>Whether the graviton is in the area around the player, where it gathers the particles in the world.</summary>
    public bool IsNear(GravitonData graviton)
    {
        var away = graviton.TilePosition - views.CurrentTilePosition;
        return graviton.ActiveLayer == views.CurrentLayerType && Math.Max(Math.Abs(away.X), Math.Abs(away.Y)) <= area.Reach;
    }
}
