using System.Collections;

namespace Quenvell.Game;

/// <summary>Marks a field that its <see cref="SavableObject"/> saves. The field's name is part of the file format.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SaveFieldAttribute : Attribute
{
    /// <summary>The least that a number, or each number of a map, can be. What is read from a file is brought into its range.</summary>
    public double AtLeast { get; set; } = double.NegativeInfinity;

    internal object BringIntoRange(object value)
    {
        if (double.IsNegativeInfinity(AtLeast)) return value;
        if (value is not IDictionary map) return Clamp(value);
        foreach (var key in map.Keys.Cast<object>().ToArray()) map[key] = Clamp(map[key]!);
        return value;
    }

    private object Clamp(object value) => value switch
    {
        int whole => Math.Max(whole, (int)AtLeast),
        float part => float.IsNaN(part) ? (float)AtLeast : Math.Clamp(part, (float)AtLeast, float.MaxValue),
        double part => double.IsNaN(part) ? AtLeast : Math.Clamp(part, AtLeast, double.MaxValue),
        _ => value,
    };
}
