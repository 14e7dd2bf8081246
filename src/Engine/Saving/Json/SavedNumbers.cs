using System.Collections;

namespace Corvamere.Engine;

/// <summary>Brings numbers from a file into the range that the game supports.</summary>
public static class SavedNumbers
{
    /// <summary>Returns the number, or the map with all its numbers, within the range. Any other value is returned unchanged.</summary>
    public static object Within(object value, double least, double most = double.MaxValue)
    {
        if (value is not IDictionary map) return Clamp(value, least, most);
        foreach (var key in map.Keys.Cast<object>().ToArray()) map[key] = Clamp(map[key]!, least, most);
        return map;
    }

    private static object Clamp(object value, double least, double most) => value switch
    {
        int whole => Math.Clamp(whole, int.CreateSaturating(least), int.CreateSaturating(most)),
        long whole => Math.Clamp(whole, long.CreateSaturating(least), long.CreateSaturating(most)),
        float part => float.IsNaN(part) ? (float)least : Math.Clamp(part, (float)least, (float)Math.Min(most, float.MaxValue)),
        double part => double.IsNaN(part) ? least : Math.Clamp(part, least, most),
        _ => value,
    };
}
