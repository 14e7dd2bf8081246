namespace Corvamere.Utils;

/// <summary>
/// Calculations with amounts by key, such as costs, rewards and storages. Results keep the order of the keys. Amounts stop at the limits of their type instead
/// of overflowing.
/// </summary>
public static class CollectionUtils
{
    /// <summary>Returns a new dictionary with the sums of both.</summary>
    public static Dictionary<TKey, int> AddDictionaryByKeys<TKey>(Dictionary<TKey, int> dict1, Dictionary<TKey, int> dict2) where TKey : notnull =>
        ConcatDictionariesWithNonUniqueKeys(new Dictionary<TKey, int>(dict1), [dict2]);

    /// <summary>Returns a new dictionary with the amounts of the first minus those of the second. Keys that only the second has become negative.</summary>
    public static Dictionary<TKey, TValue> SubDictionaryByKeys<TKey, TValue>(Dictionary<TKey, TValue> dict1, Dictionary<TKey, TValue> dict2)
        where TKey : notnull where TValue : INumber<TValue>
    {
        var result = new Dictionary<TKey, TValue>(dict1);
        foreach (var (key, amount) in dict2) result[key] = GenericUtils.Subtract(result.GetValueOrDefault(key, TValue.Zero), amount);
        return result;
    }

    /// <summary>Multiplies all amounts in place and returns the same dictionary. Whole numbers are cut, not rounded.</summary>
    public static Dictionary<TKey, TValue> MultiplyDictionaryValues<TKey, TValue>(Dictionary<TKey, TValue> dict, double count)
        where TKey : notnull where TValue : INumber<TValue>
    {
        foreach (var key in dict.Keys) dict[key] = GenericUtils.Multiply(dict[key], count);
        return dict;
    }

    /// <summary>Returns a new dictionary with all amounts negated, for example to subtract a cost.</summary>
    public static Dictionary<TKey, int> GetInvertedValuesDict<TKey>(Dictionary<TKey, int> dict) where TKey : notnull =>
        dict.ToDictionary(pair => pair.Key, pair => GenericUtils.Subtract(0, pair.Value));

    public static Dictionary<TKey, double> ToAmounts<TKey>(IEnumerable<KeyValuePair<TKey, int>> dict) where TKey : notnull =>
        dict.ToDictionary(static pair => pair.Key, static pair => (double)pair.Value);

    /// <summary>Returns the amounts as whole numbers. Fractions are cut off.</summary>
    public static Dictionary<TKey, int> ToWholeAmounts<TKey>(IEnumerable<KeyValuePair<TKey, double>> dict) where TKey : notnull =>
        dict.ToDictionary(static pair => pair.Key, static pair => (int)pair.Value);

    /// <summary>Returns a new dictionary with the same keys and 0 for each.</summary>
    public static Dictionary<TKey, int> GetDictWithZeroes<TKey>(Dictionary<TKey, int> dict) where TKey : notnull =>
        dict.ToDictionary(pair => pair.Key, _ => 0);

    /// <summary>Adds the amounts of all other dictionaries to the first one and returns that.</summary>
    public static Dictionary<TKey, TValue> ConcatDictionariesWithNonUniqueKeys<TKey, TValue>(
        Dictionary<TKey, TValue> entryDictionary, IEnumerable<Dictionary<TKey, TValue>> dictionaries)
        where TKey : notnull where TValue : INumber<TValue>
    {
        foreach (var (key, amount) in dictionaries.SelectMany(pairs => pairs)) AddValueToResources(entryDictionary, key, amount);
        return entryDictionary;
    }

    /// <summary>Adds to the amount of a key. A missing key counts as 0.</summary>
    public static void AddValueToResources<TKey, TValue>(Dictionary<TKey, TValue> resources, TKey resourceType, TValue value)
        where TKey : notnull where TValue : INumber<TValue> =>
        resources[resourceType] = GenericUtils.Add(resources.GetValueOrDefault(resourceType, TValue.Zero), value);

    public static int Sum<TKey>(Dictionary<TKey, int> dict) where TKey : notnull
    {
        var sum = 0L;
        foreach (var amount in dict.Values) sum += amount;
        return int.CreateSaturating(sum);
    }

    /// <summary>
    /// Returns the first item that fits the key, or null. Unlike <see cref="List{T}.Find"/> it needs no closure, which matters in every tick.
    /// </summary>
    public static T? Find<T, TKey>(this List<T> list, TKey key, Func<T, TKey, bool> fits) where T : class
    {
        foreach (var item in list)
        {
            if (fits(item, key)) return item;
        }

        return null;
    }

    /// <summary>
    /// Takes one unit of each key in turn until there are enough or none are left. The input isn't changed, and both results have all of its keys.
    /// </summary>
    public static (Dictionary<TKey, int> Taken, Dictionary<TKey, int> Left) SelectFirstNCountRoundRobin<TKey>(Dictionary<TKey, int> inputDict, int n)
        where TKey : notnull
    {
        var taken = GetDictWithZeroes(inputDict);
        var left = new Dictionary<TKey, int>(inputDict);
        while (n > 0)
        {
            var open = left.Keys.Where(key => left[key] > 0).ToList();
            if (open.Count == 0) break;
            // Takes several rounds at once where all keys have enough. The last round may be incomplete.
            var rounds = Math.Max(1, Math.Min(open.Min(key => left[key]), n / open.Count));
            foreach (var key in open.Take(n))
            {
                taken[key] += rounds;
                left[key] -= rounds;
                n -= rounds;
            }
        }

        return (taken, left);
    }
}
