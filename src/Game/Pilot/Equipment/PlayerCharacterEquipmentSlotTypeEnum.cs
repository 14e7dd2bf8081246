namespace Quenvell.Game;

/// <summary>Where the pilot can wear equipment.</summary>
public enum PlayerCharacterEquipmentSlotTypeEnum
{
    None = 0,
    Back = 1,
}
