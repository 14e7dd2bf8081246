/*
 * Lists the eight steps around a cell, in the same order as Direction.Directions.
 */
namespace Quenvell.MemoryGame;

public static class Directions
{
    public static IReadOnlyList<Vector2Int> All { get; } = [new(-1, 1), new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1), new(-1, 0)];
}
