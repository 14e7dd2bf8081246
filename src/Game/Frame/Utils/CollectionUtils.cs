namespace Corvamere.Utils;

/// <summary>
/// Arithmetic on maps of amounts, such as costs, rewards and storages. Maps are walked in the order of their keys' insertion,
/// and results keep it. Amounts stop at the limits of their type.
/// </summary>
public static class CollectionUtils
{
    /// <summary>A new map with the amounts of both.</summary>
    public static Dictionary<TKey, int> AddDictionaryByKeys<TKey>(Dictionary<TKey, int> dict1, Dictionary<TKey, int> dict2) where TKey : notnull =>
        ConcatDictionariesWithNonUniqueKeys(new Dictionary<TKey, int>(dict1), [dict2]);

    /// <summary>A new map with the amounts of the first less those of the second; what only the second holds becomes a debt.</summary>
    public static Dictionary<TKey, TValue> SubDictionaryByKeys<TKey, TValue>(Dictionary<TKey, TValue> dict1, Dictionary<TKey, TValue> dict2)
        where TKey : notnull where TValue : INumber<TValue>
    {
        var result = new Dictionary<TKey, TValue>(dict1);
        foreach (var (key, amount) in dict2) result[key] = GenericUtils.Subtract(result.GetValueOrDefault(key, TValue.Zero), amount);
        return result;
    }

    /// <summary>Multiplies every amount in place and returns the same map; whole amounts lose their fraction.</summary>
    public static Dictionary<TKey, TValue> MultiplyDictionaryValues<TKey, TValue>(Dictionary<TKey, TValue> dict, double count)
        where TKey : notnull where TValue : INumber<TValue>
    {
        foreach (var key in dict.Keys) dict[key] = GenericUtils.Multiply(dict[key], count);
        return dict;
    }

    /// <summary>A new map with every amount negated, as a cost is taken from the wallet.</summary>
    public static Dictionary<TKey, int> GetInvertedValuesDict<TKey>(Dictionary<TKey, int> dict) where TKey : notnull =>
        dict.ToDictionary(pair => pair.Key, pair => GenericUtils.Subtract(0, pair.Value));

    /// <summary>A new map with the amounts as balances have them.</summary>
    public static Dictionary<TKey, double> ToAmounts<TKey>(IEnumerable<KeyValuePair<TKey, int>> dict) where TKey : notnull =>
        dict.ToDictionary(static pair => pair.Key, static pair => (double)pair.Value);

    /// <summary>A new map with the same keys and nothing of any.</summary>
    public static Dictionary<TKey, int> GetDictWithZeroes<TKey>(Dictionary<TKey, int> dict) where TKey : notnull =>
        dict.ToDictionary(pair => pair.Key, _ => 0);

    /// <summary>Adds the amounts of all other maps to the first, in place, and returns it.</summary>
    public static Dictionary<TKey, TValue> ConcatDictionariesWithNonUniqueKeys<TKey, TValue>(
        Dictionary<TKey, TValue> entryDictionary, IEnumerable<Dictionary<TKey, TValue>> dictionaries)
        where TKey : notnull where TValue : INumber<TValue>
    {
        foreach (var (key, amount) in dictionaries.SelectMany(pairs => pairs)) AddValueToResources(entryDictionary, key, amount);
        return entryDictionary;
    }

    /// <summary>A new map with the pairs of all; a key that comes twice is an error.</summary>
    public static Dictionary<TKey, TValue> ConcatDictionariesWithUniqueKeys<TKey, TValue>(IEnumerable<Dictionary<TKey, TValue>> dictionaries)
        where TKey : notnull => dictionaries.SelectMany(pairs => pairs).ToDictionary();

    /// <summary>Adds to an amount in place, or enters it.</summary>
    public static void AddValueToResources<TKey, TValue>(Dictionary<TKey, TValue> resources, TKey resourceType, TValue value)
        where TKey : notnull where TValue : INumber<TValue> =>
        resources[resourceType] = GenericUtils.Add(resources.GetValueOrDefault(resourceType, TValue.Zero), value);

    /// <summary>The sum of all amounts.</summary>
    public static int Sum<TKey>(Dictionary<TKey, int> dict) where TKey : notnull
    {
        var sum = 0L;
        foreach (var amount in dict.Values) sum += amount;
        return int.CreateSaturating(sum);
    }

    /// <summary>The first that fits to the key, without the closure that <see cref="List{T}.Find"/> would cost whoever asks every tick.</summary>
    public static T? Find<T, TKey>(this List<T> list, TKey key, Func<T, TKey, bool> fits) where T : class
    {
        foreach (var item in list)
        {
            if (fits(item, key)) return item;
        }

        return null;
    }

    /// <summary>
    /// Takes units one by one from each key in turn until there are enough or none are left.
    /// The map itself stays as it is; both results have all its keys.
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
            // As many whole rounds at once as every key can stand; the last, partial one goes unit by unit.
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
