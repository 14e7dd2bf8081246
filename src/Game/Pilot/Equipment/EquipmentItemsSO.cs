namespace Quenvell.Data;

/// <summary>What the player's character can wear.</summary>
public sealed class EquipmentItemsSO
{
    public Dictionary<EquipmentTypeEnum, EquipmentItemSO> Items { get; set; } = [];
}

/// <summary>Where a piece of equipment is worn, and what it does.</summary>
public sealed class EquipmentItemSO
{
    public PlayerCharacterEquipmentSlotTypeEnum EquipmentSlot { get; set; }

    public List<EquipmentAttributeData> Attributes { get; set; } = [];
}

/// <summary>Adds a value to an attribute, or sets it to so many percent of what it is without equipment.</summary>
public readonly record struct EquipmentAttributeData(PlayerAttributeTypeEnum AttributeType, PlayerAttributeModifierTypeEnum ModifierType, float Value);
