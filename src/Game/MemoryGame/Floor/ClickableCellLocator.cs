namespace Quenvell.MemoryGame;

/// <summary>Finds the cells that the camera can see, in a diagonal strip that begins at the pilot.</summary>
public static class ClickableCellLocator
{
    /// <summary>Limits the strip if the camera sees cells without end.</summary>
    private const int MostSteps = 60;

    private static readonly Vector2Int[] Around = [.. Direction.Directions, new(0, 2), new(2, 0), new(0, -2), new(-2, 0)];

    /// <param name="toWorld">Converts a cell to its place in the world.</param>
    /// <param name="endingTileCellSpawnOffset">Steps that stay free below the upper edge of the picture.</param>
    /// <param name="lastDiagonal">The end of the strip.</param>
    public static HashSet<Vector2Int> GetClickableCells(
        in CameraView view, Func<Vector2Int, Vector3> toWorld, int endingTileCellSpawnOffset, out Vector2Int lastDiagonal)
    {
        var cells = new HashSet<Vector2Int>();
        var step = 0;
        while (step < MostSteps && TryAddVisible(cells, view, toWorld, new Vector2Int(step, step))) step++;
        var end = lastDiagonal = new Vector2Int(step - endingTileCellSpawnOffset, step - endingTileCellSpawnOffset);
        cells.RemoveWhere(cell => Beyond(cell, default) < 0 || Beyond(cell, end) > 0);
        cells.Remove(new Vector2Int(1, -1));
        return cells;
    }

    /// <summary>How many steps a cell lies farther from the camera than a place on the diagonal.</summary>
    public static int Beyond(Vector2Int cell, Vector2Int diagonal) => cell.X - diagonal.X + cell.Y - diagonal.Y;

    /// <summary>Adds the visible cells around a cell of the diagonal. Returns false if there is none.</summary>
    private static bool TryAddVisible(HashSet<Vector2Int> cells, in CameraView view, Func<Vector2Int, Vector3> toWorld, Vector2Int middle)
    {
        var hasFound = false;
        foreach (var step in Around)
        {
            if (!IsVisible(view, toWorld(middle + step))) continue;
            cells.Add(middle + step);
            hasFound = true;
        }

        return hasFound;
    }

    private static bool IsVisible(in CameraView view, Vector3 place)
    {
        var point = view.ToScreen(place) / view.Screen;
        return point is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
    }
}
