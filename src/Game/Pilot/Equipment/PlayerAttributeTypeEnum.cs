namespace Quenvell.Game;

/// <summary>Attributes of the player's character that equipment changes.</summary>
public enum PlayerAttributeTypeEnum
{
    None = 0,
    JetpackBoost = 1,
}
