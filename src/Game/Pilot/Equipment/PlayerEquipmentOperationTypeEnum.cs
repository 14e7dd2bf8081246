namespace Quenvell.Game;

/// <summary>What is done with a piece of equipment.</summary>
public enum PlayerEquipmentOperationTypeEnum
{
    None = 0,
    Grant = 1,
    Revoke = 2,
    Equip = 3,
    Unequip = 4,
}
