namespace Corvamere.Engine;

/// <summary>Puts systems into their order: as declared, and else as registered.</summary>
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

    /// <summary>Pairs that write one component while nothing but the order of their registration says which comes first.</summary>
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
