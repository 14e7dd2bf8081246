namespace Quenvell.Data;

/// <summary>The leaderboards.</summary>
public enum LeaderboardTypeEnum
{
    None = 0,
    MemoryGameLeaderboard = 1,
}
