namespace Quenvell.Game;

/// <summary>What the player's character can wear.</summary>
public enum EquipmentTypeEnum
{
    None = 0,
    Jetpack = 1,
    GenericCube = 69420,
}
