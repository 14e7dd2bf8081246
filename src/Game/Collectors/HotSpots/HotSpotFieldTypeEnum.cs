namespace Quenvell.Game;

/// <summary>The kinds of field around a hot spot.</summary>
public enum HotSpotFieldTypeEnum
{
    None = 0,
    Gravity = 1,
    Magnetic = 2,
}
