/*
 * Searches from the start, taking first the cell with the lowest sum of steps so far and grid
 * distance to the goal. Find records each cell's predecessor, and Trace follows these back once
 * the goal is reached.
 */
namespace Quenvell.MemoryGame;

/// <summary>Finds a way over neighbouring cells.</summary>
public static class AStar
{
    /// <returns>All cells from the start to the goal, or null when there is no way.</returns>
    public static List<Vector2Int>? Find(IReadOnlySet<Vector2Int> nodes, Vector2Int start, Vector2Int goal)
    {
        var open = new PriorityQueue<Vector2Int, int>([(start, 0)]);
        var cameFrom = new Dictionary<Vector2Int, Vector2Int>();
        var steps = new Dictionary<Vector2Int, int> { [start] = 0 };
        while (open.TryDequeue(out var current, out _))
        {
            if (current == goal) return Trace(cameFrom, start, goal);
            foreach (var way in Direction.Directions)
            {
                var next = current + way;
                var count = steps[current] + 1;
                // Skips cells outside the set and those already reached in as few steps. The start
                // has 0 steps, so it gets no predecessor and Trace can stop there.
                if (!nodes.Contains(next) || steps.GetValueOrDefault(next, int.MaxValue) <= count) continue;
                cameFrom[next] = current;
                steps[next] = count;
                // For the goal (2, 1), the cell (1, 0) after one step gets 1 + 1 + 1 = 3. A cell
                // reached again by a shorter way is queued once more.
                open.Enqueue(next, count + Math.Abs(next.X - goal.X) + Math.Abs(next.Y - goal.Y));
            }
        }

        return null;
    }

    private static List<Vector2Int> Trace(Dictionary<Vector2Int, Vector2Int> cameFrom, Vector2Int start, Vector2Int goal)
    {
        List<Vector2Int> path = [goal];
        while (path[^1] != start) path.Add(cameFrom[path[^1]]);
        path.Reverse();
        return path;
    }
}
