using System.Collections;

namespace Corvamere.Engine;

/// <summary>Brings numbers from a file into the range that the game reckons with.</summary>
public static class SavedNumbers
{
    /// <summary>The number, or the map with all its numbers, not below the least. Anything else stays as it is.</summary>
    public static object AtLeast(object value, double least)
    {
        if (value is not IDictionary map) return Clamp(value, least);
        foreach (var key in map.Keys.Cast<object>().ToArray()) map[key] = Clamp(map[key]!, least);
        return map;
    }

    private static object Clamp(object value, double least) => value switch
    {
        int whole => Math.Max(whole, (int)least),
        long whole => Math.Max(whole, (long)least),
        float part => float.IsNaN(part) ? (float)least : Math.Clamp(part, (float)least, float.MaxValue),
        double part => double.IsNaN(part) ? least : Math.Clamp(part, least, double.MaxValue),
        _ => value,
    };
}
