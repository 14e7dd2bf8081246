/*
 * Adds and subtracts grid cells component by component, so a cell plus an offset gives another
 * cell.
 */
namespace Corvamere.Engine;

/// <summary>A cell of a grid.</summary>
public readonly record struct Vector2Int(int X, int Y)
{
    public static Vector2Int operator +(Vector2Int a, Vector2Int b) => new(a.X + b.X, a.Y + b.Y);

    public static Vector2Int operator -(Vector2Int a, Vector2Int b) => new(a.X - b.X, a.Y - b.Y);
}
