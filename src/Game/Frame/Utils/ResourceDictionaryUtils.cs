namespace Quenvell.Utils;

/// <summary>Picks from maps of resources.</summary>
public static class ResourceDictionaryUtils
{
    /// <summary>
    /// Takes up to <paramref name="count"/> units out of the map: kinds in random order, each drained before the next.
    /// Kinds of which nothing is left leave the map.
    /// </summary>
    public static Dictionary<TKey, int> GenerateRandomSubset<TKey>(Dictionary<TKey, int> sourceDict, int count, SeededRandom random) where TKey : notnull
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        var result = new Dictionary<TKey, int>();
        var candidates = sourceDict.Where(pair => pair.Value > 0).ToArray();
        random.Shuffle(candidates.AsSpan());
        foreach (var (key, amount) in candidates)
        {
            if (count == 0) break;
            var take = Math.Min(count, amount);
            result[key] = take;
            count -= take;
            if (take == amount) sourceDict.Remove(key);
            else sourceDict[key] = amount - take;
        }

        return result;
    }

    public static bool HasAnyPositiveCount<TKey>(Dictionary<TKey, int> dict) where TKey : notnull => dict.Values.Any(amount => amount > 0);
}
