namespace Quenvell.MemoryGame;

/// <summary>Chooses the cells to remember. The farthest one is last, and two steps in a row never have the same or a mirrored direction, if possible.</summary>
public sealed class SequenceGenerator(SeededRandom random)
{
    private const int MostAttempts = 10_001;

    /// <param name="cells">The cells that the camera can see.</param>
    /// <param name="limit">The farthest place on the diagonal up to which cells may be chosen.</param>
    /// <param name="length">Wanted number of cells. The result is shorter if there are fewer to choose from, but never empty.</param>
    public Vector2Int[] Generate(IEnumerable<Vector2Int> cells, Vector2Int limit, int length)
    {
        Vector2Int[] choice = [.. cells.Where(cell => cell != default && ClickableCellLocator.Beyond(cell, limit) <= 0)];
        if (choice.Length == 0) choice = [new Vector2Int(1, 1)];
        var sequence = new Vector2Int[Math.Min(length, choice.Length)];
        for (var attempt = 0; attempt < MostAttempts; attempt++)
        {
            random.Shuffle<Vector2Int>(choice);
            choice.AsSpan(0, sequence.Length).CopyTo(sequence);
            PutFarthestLast(sequence);
            if (IsVaried(sequence)) break;
        }

        return sequence;
    }

    private static void PutFarthestLast(Vector2Int[] sequence)
    {
        var farthest = Array.IndexOf(sequence, sequence.MaxBy(static cell => cell.X * cell.X + cell.Y * cell.Y));
        (sequence[farthest], sequence[^1]) = (sequence[^1], sequence[farthest]);
    }

    private static bool IsVaried(Vector2Int[] sequence)
    {
        for (var i = 2; i < sequence.Length; i++)
        {
            var one = sequence[i - 1] - sequence[i - 2];
            var other = sequence[i] - sequence[i - 1];
            if (Math.Abs(one.X * other.Y) == Math.Abs(one.Y * other.X)) return false;
        }

        return true;
    }
}
