namespace Quenvell.Game;

/// <summary>Lets other features read the best scores.</summary>
public sealed class LeaderboardMediator(LeaderboardManager leaderboards)
{
    /// <summary>The best score is first. Empty while the player is not signed in or has no score.</summary>
    public IReadOnlyList<RankingRecord> GetLeaderboard() => leaderboards.GetLeaderboard();
}
