namespace Quenvell.Game;

public enum PlayerEquipmentOperationTypeEnum
{
    None = 0,
    Grant = 1,
    Revoke = 2,
    Equip = 3,
    Unequip = 4,
}
