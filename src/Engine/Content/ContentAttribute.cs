namespace Corvamere.Engine;

/// <summary>
/// A private field that content fills. <c>_titleText</c> gets the object TitleText below the component, or one of that object's components. The attribute
/// <c>titleText</c> can name another path, such as "Row/TitleText", or "/Top/Title" from the root of the file. A field of any other type takes its value from
/// the attribute, and keeps its default if there is none.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ContentAttribute : Attribute;
