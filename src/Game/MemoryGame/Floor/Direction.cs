namespace Quenvell.MemoryGame;

/// <summary>The steps to the cells around another one.</summary>
public static class Direction
{
    public static IReadOnlyList<Vector2Int> Directions { get; } =
        [new(-1, 1), new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1), new(-1, 0)];
}
