namespace Quenvell.Data;

/// <summary>A piece of equipment that the player has.</summary>
public record struct PlayerCharacterEquipmentItemSaveData(EquipmentTypeEnum EquipmentType, bool IsExpiryDate, DateTime ExpiryDate);
