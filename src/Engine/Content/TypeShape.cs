using System.Reflection;

namespace Corvamere.Engine;

/// <summary>What content can set on one type: its public properties, and its fields marked with <see cref="ContentAttribute"/>.</summary>
internal sealed class TypeShape
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public TypeShape(Type type)
    {
        foreach (var property in type.GetProperties())
        {
            if (property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0)
                Settings[Camel(property.Name)] = new ContentSetting(property.PropertyType, property.SetValue);
        }

        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            foreach (var field in at.GetFields(Declared).Where(field => field.IsDefined(typeof(ContentAttribute))))
            {
                if (ContentReference.Handles(field.FieldType)) References.Add(new ContentReference(field));
                else Settings[field.Name.TrimStart('_')] = new ContentSetting(field.FieldType, field.SetValue);
            }
        }
    }

    public Dictionary<string, ContentSetting> Settings { get; } = new(StringComparer.Ordinal);

    public List<ContentReference> References { get; } = [];

    private static string Camel(string name) => char.ToLowerInvariant(name[0]) + name[1..];
}

internal sealed record ContentSetting(Type Type, Action<object, object?> Set);
