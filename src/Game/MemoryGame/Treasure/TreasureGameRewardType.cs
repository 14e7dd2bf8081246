namespace Quenvell.Data;

/// <summary>The sizes of a treasure.</summary>
public enum TreasureGameRewardType
{
    None = 0,
    Small = 1,
    Medium = 2,
    Large = 3,
}
