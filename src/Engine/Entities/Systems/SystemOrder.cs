namespace Corvamere.Engine;

/// <summary>Sorts systems as their attributes demand, and otherwise in the order of registration.</summary>
internal static class SystemOrder
{
    public static SystemEntry[] Sort(IReadOnlyList<SystemEntry> registered)
    {
        var waiting = registered.ToList();
        var sorted = new List<SystemEntry>();
        while (waiting.Count > 0)
        {
            var next = waiting.Find(entry => !waiting.Exists(entry.IsAfter))
                ?? throw new InvalidOperationException(
                    $"Each of these systems wants to run after another: {string.Join(", ", waiting.Select(entry => entry.Name))}.");
            waiting.Remove(next);
            sorted.Add(next);
        }

        return [.. sorted];
    }

    /// <summary>Returns pairs of systems that write the same component, although no attribute defines which of them runs first.</summary>
    public static IEnumerable<string> Conflicts(IReadOnlyList<SystemEntry> sorted)
    {
        for (var first = 0; first < sorted.Count; first++)
        {
            var later = new HashSet<SystemEntry> { sorted[first] };
            for (var second = first + 1; second < sorted.Count; second++)
            {
                if (later.Any(sorted[second].IsAfter)) later.Add(sorted[second]);
                else if (sorted[first].Written.Intersect(sorted[second].Written).ToArray() is [var component, ..])
                    yield return $"{sorted[first].Name} and {sorted[second].Name} write {component.Name} in no fixed order.";
            }
        }
    }
}
