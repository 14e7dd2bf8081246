namespace Corvamere.Engine;

/// <summary>
/// A private field that content fills: <c>_titleText</c> is the object, or the component of the object, called TitleText below the component,
/// or what the attribute <c>titleText</c> says: a way such as "Row/TitleText", or "/Top/Title" from the file's root.
/// A field of another type takes its value from the attribute and may keep its own.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ContentAttribute : Attribute;
