namespace Quenvell.Game;

[Flags]
public enum LayerTypeEnumFlags
{
    None = 0,
    QGP = 1,
    Atom = 2,
    Space = 4,
}
