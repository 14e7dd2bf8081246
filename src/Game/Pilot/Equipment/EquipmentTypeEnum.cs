namespace Quenvell.Game;

public enum EquipmentTypeEnum
{
    None = 0,
    Jetpack = 1,
    GenericCube = 69420,
}
