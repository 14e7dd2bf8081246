namespace Quenvell.Game;

/// <summary>How a modifier changes an attribute.</summary>
public enum PlayerAttributeModifierTypeEnum
{
    None = 0,
    AddAbsoluteValue = 1,
    AddBaseValuePercent = 2,
}
