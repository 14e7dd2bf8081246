namespace Quenvell.Data;

public enum SchrodingerCapsuleRewardTypeEnum
{
    None = 0,
    Resource = 1,
    Blueprint = 2,

    /// <summary>Something special, such as a level of the pilot's suit.</summary>
    Treasure = 3,
}
