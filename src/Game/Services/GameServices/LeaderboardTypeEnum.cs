namespace Quenvell.Data;

public enum LeaderboardTypeEnum
{
    None = 0,
    MemoryGameLeaderboard = 1,
}
