namespace Quenvell.MemoryGame;

/// <summary>Who plays the memory game how well. Until a leaderboard answers, the player competes with himself.</summary>
public sealed class MemoryGameRanking(MemoryGameManager memoryGame, LeaderboardMediator leaderboards)
{
    public const string Player = "Player";

    /// <summary>The player's own place, from 1; 0 while he has none.</summary>
    public int Rank =>
        leaderboards.GetLeaderboard(LeaderboardTypeEnum.MemoryGameLeaderboard, isBest: false)?.FirstOrDefault(static record => record.PlayerId == Player).Position ?? 0;

    public RankingRecord[] GetScores(bool isBest)
    {
        var scores = (leaderboards.GetLeaderboard(LeaderboardTypeEnum.MemoryGameLeaderboard, isBest) ?? [new RankingRecord(Player, memoryGame.BestScore, 1, "You")]).ToArray();
        Array.Sort(scores, static (one, other) => one.CompareTo(other));
        return scores;
    }
}
