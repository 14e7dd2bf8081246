namespace Quenvell.Game;

/// <summary>The layers of the universe.</summary>
public enum LayerTypeEnum
{
    None = -1,
    QGP = 0,
    Atom = 1,
    Space = 2,
}
