namespace Quenvell.Game;

/// <summary>Where the player's character wears equipment.</summary>
public enum PlayerCharacterEquipmentSlotTypeEnum
{
    None = 0,
    Back = 1,
}
