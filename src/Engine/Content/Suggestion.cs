namespace Corvamere.Engine;

/// <summary>Suggests a known name for a misspelt one.</summary>
internal static class Suggestion
{
    private const int MostSlips = 2;

    public static string For(string name, IEnumerable<string> known)
    {
        var best = known.MinBy(candidate => Distance(candidate, name));
        return best is not null && Distance(best, name) <= MostSlips ? $"; did you mean '{best}'?" : "";
    }

    /// <summary>Returns how many letters must be added, removed or changed.</summary>
    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0]++;
            for (var j = 1; j <= b.Length; j++)
            {
                var same = char.ToUpperInvariant(a[i - 1]) == char.ToUpperInvariant(b[j - 1]);
                (diagonal, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, diagonal + (same ? 0 : 1)));
            }
        }

        return row[^1];
    }
}
