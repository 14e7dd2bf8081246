namespace Quenvell.Game;

public enum HotSpotFieldTypeEnum
{
    None = 0,
    Gravity = 1,
    Magnetic = 2,
}
