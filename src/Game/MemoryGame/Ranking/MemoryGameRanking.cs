namespace Quenvell.MemoryGame;

/// <summary>Who plays the memory game how well. Until a leaderboard answers, the player competes with himself.</summary>
public sealed class MemoryGameRanking(MemoryGameManager memoryGame)
{
    public const string Player = "Player";

    /// <summary>For the leaderboard to fill: the best players, or those around the player, whose own record has the id <see cref="Player"/>.</summary>
    public Func<bool, IReadOnlyList<RankingRecord>?>? ScoresRequested { get; set; }

    public RankingRecord[] GetScores(bool isBest)
    {
        var scores = (ScoresRequested?.Invoke(isBest) ?? [new RankingRecord(Player, memoryGame.BestScore, 1, "You")]).ToArray();
        Array.Sort(scores, static (one, other) => one.CompareTo(other));
        return scores;
    }
}
