namespace Quenvell.Game;

/// <summary>What others may ask about best scores.</summary>
public sealed class LeaderboardMediator(Lazy<LeaderboardManager> leaderboards)
{
    /// <summary>The best first; nobody while the player is not signed in or has no score.</summary>
    public IReadOnlyList<RankingRecord> GetLeaderboard() => leaderboards.Value.GetLeaderboard();
}
