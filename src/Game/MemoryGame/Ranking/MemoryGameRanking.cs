namespace Quenvell.MemoryGame;

/// <summary>The ranking of the memory game. Until a leaderboard answers, it holds only the player.</summary>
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
