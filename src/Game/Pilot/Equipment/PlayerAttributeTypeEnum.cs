namespace Quenvell.Game;

/// <summary>Attributes of the pilot that equipment can change.</summary>
public enum PlayerAttributeTypeEnum
{
    None = 0,
    JetpackBoost = 1,
}
