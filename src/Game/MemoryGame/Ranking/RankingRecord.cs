namespace Quenvell.MemoryGame;

/// <summary>An entry of the ranking. Entries with equal points are sorted by player id, so that their order is stable.</summary>
public readonly record struct RankingRecord(string PlayerId, float Points, int Position, string PlayerName)
{
    public int CompareTo(RankingRecord other) => Points == other.Points ? string.CompareOrdinal(PlayerId, other.PlayerId) : other.Points.CompareTo(Points);
}
