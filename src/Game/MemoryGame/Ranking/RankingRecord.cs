namespace Quenvell.MemoryGame;

/// <summary>A place in the ranking. More points come first; with as many points the order is always the same.</summary>
public readonly record struct RankingRecord(string PlayerId, float Points, int Position, string PlayerName)
{
    public int CompareTo(RankingRecord other) => Points == other.Points ? string.CompareOrdinal(PlayerId, other.PlayerId) : other.Points.CompareTo(Points);
}
