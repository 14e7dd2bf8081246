namespace Quenvell.Game;

/// <summary>Distinguishes the gravitons around the player from those out of sight.</summary>
public sealed class SeenGravitons(GameECSViewsManager views, LayerComponentData area, ECSManagerSystem world)
{
    /// <summary>
    /// Whether the graviton is in the area around the player, where it gathers the particles in the world. There are none until the world is loaded.
    /// </summary>
    public bool IsNear(GravitonData graviton)
    {
        var away = graviton.TilePosition - views.CurrentTilePosition;
        return world.IsWorldReady && graviton.ActiveLayer == views.CurrentLayerType && Math.Max(Math.Abs(away.X), Math.Abs(away.Y)) <= area.Reach;
    }
}
