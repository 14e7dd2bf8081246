namespace Quenvell.Game;

/// <summary>Marks a field that its <see cref="SavableObject"/> saves. The field's name is part of the file format.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SaveFieldAttribute : Attribute
{
    /// <summary>The smallest allowed number, also for each number in a dictionary. Smaller values are raised when they are loaded.</summary>
    public double AtLeast { get; set; }

    internal object BringIntoRange(object value) => SavedNumbers.Within(value, AtLeast);
}
