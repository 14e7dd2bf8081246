namespace Quenvell.Data;

public enum TreasureGameRewardType
{
    None = 0,
    Small = 1,
    Medium = 2,
    Large = 3,
}
