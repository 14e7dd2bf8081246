namespace Quenvell.Game;

/// <summary>Whether one layer is shown or all of them.</summary>
public enum GameECSViewTypeEnum
{
    None = 0,
    LayersView = 1,
    LayerView = 2,
}
