namespace Quenvell.Data;

/// <summary>The equipment that exists in the game.</summary>
public sealed class EquipmentItemsSO
{
    public Dictionary<EquipmentTypeEnum, EquipmentItemSO> Items { get; set; } = [];
}

/// <summary>Where a piece of equipment is worn, and what it changes.</summary>
public sealed class EquipmentItemSO
{
    public PlayerCharacterEquipmentSlotTypeEnum EquipmentSlot { get; set; }

    public List<EquipmentAttributeData> Attributes { get; set; } = [];
}

/// <summary>A change of an attribute. The value is either added, or a percentage of the value without equipment that replaces it.</summary>
public readonly record struct EquipmentAttributeData(PlayerAttributeTypeEnum AttributeType, PlayerAttributeModifierTypeEnum ModifierType, float Value);
