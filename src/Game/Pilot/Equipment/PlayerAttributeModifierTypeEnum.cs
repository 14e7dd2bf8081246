namespace Quenvell.Game;

/// <summary>How equipment changes an attribute.</summary>
public enum PlayerAttributeModifierTypeEnum
{
    None = 0,
    AddAbsoluteValue = 1,
    AddBaseValuePercent = 2,
}
