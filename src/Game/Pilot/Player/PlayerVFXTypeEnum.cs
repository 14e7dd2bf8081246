namespace Quenvell.Game;

/// <summary>Effects that play around the player's character.</summary>
public enum PlayerVFXTypeEnum
{
    None = 0,
    RewardBurst = 1,
}
