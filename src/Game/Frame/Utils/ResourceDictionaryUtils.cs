namespace Quenvell.Utils;

/// <summary>Selects from dictionaries of resources.</summary>
public static class ResourceDictionaryUtils
{
    /// <summary>
    /// Removes up to <paramref name="count"/> units from the dictionary and returns them. Keys are emptied one after another in random order, and empty ones
    /// are removed.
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
