namespace Quenvell.MemoryGame;

/// <summary>Who plays the memory game how well. Until a leaderboard answers, the player competes with himself.</summary>
public sealed class MemoryGameRanking(MemoryGameManager memoryGame, LeaderboardMediator leaderboards)
{
    public const string Player = "Player";

    public RankingRecord[] GetScores()
    {
        RankingRecord[] scores = leaderboards.GetLeaderboard() is { Count: > 0 } best ? [.. best] : [new RankingRecord(Player, memoryGame.BestScore, 1, "You")];
        Array.Sort(scores, static (one, other) => one.CompareTo(other));
        return scores;
    }
}
