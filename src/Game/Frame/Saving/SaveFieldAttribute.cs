namespace Quenvell.Game;

/// <summary>Marks a field that its <see cref="SavableObject"/> saves. The field's name is part of the file format.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SaveFieldAttribute : Attribute;
