namespace Quenvell.Data;

public enum SchrodingerCapsuleRewardTypeEnum
{
    None = 0,
    Resource = 1,
    Blueprint = 2,

    /// <summary>Something special, such as all that is missing for a town's wish.</summary>
    Treasure = 3,
}
