namespace Quenvell.Data;

/// <summary>A piece of equipment that the player owns.</summary>
public record struct PlayerCharacterEquipmentItemSaveData(EquipmentTypeEnum EquipmentType, bool IsExpiryDate, DateTime ExpiryDate);
