namespace Quenvell.Game;

/// <summary>Marks a field that its <see cref="SavableObject"/> saves. The field's name is part of the file format.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SaveFieldAttribute : Attribute
{
    /// <summary>The least that a number, or each number of a map, can be. What is read from a file is brought into its range.</summary>
    public double AtLeast { get; set; }

    internal object BringIntoRange(object value) => SavedNumbers.Within(value, AtLeast);
}
