namespace Quenvell.Game;

/// <summary>What others may ask about best scores.</summary>
public sealed class LeaderboardMediator
{
    public Func<LeaderboardTypeEnum, bool, IReadOnlyList<RankingRecord>?>? LeaderboardRequested { get; set; }

    /// <summary>The best players, or those around the player; null while nobody is signed in.</summary>
    public IReadOnlyList<RankingRecord>? GetLeaderboard(LeaderboardTypeEnum leaderboard, bool isBest) =>
        LeaderboardRequested?.Invoke(leaderboard, isBest);
}
