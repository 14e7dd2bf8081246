using System.Reflection;

namespace Corvamere.Engine;

/// <summary>A field that holds another object of the file, one of its components, or an array of either.</summary>
internal sealed class ContentReference(FieldInfo info)
{
    public FieldInfo Field => info;

    /// <summary>The name of the attribute that overrules the field's own name.</summary>
    public string Attribute { get; } = info.Name.TrimStart('_');

    public string ObjectName => char.ToUpperInvariant(Attribute[0]) + Attribute[1..];

    public bool IsList => info.FieldType.IsArray;

    public Type Target => info.FieldType.IsArray ? info.FieldType.GetElementType()! : info.FieldType;

    public static bool Handles(Type type)
    {
        var target = type.IsArray ? type.GetElementType()! : type;
        return target.IsAssignableTo(typeof(SceneObject)) || target.IsAssignableTo(typeof(SceneComponent)) || (target.IsInterface && !target.IsGenericType);
    }
}
