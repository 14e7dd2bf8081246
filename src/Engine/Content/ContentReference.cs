using System.Reflection;

namespace Corvamere.Engine;

/// <summary>A field that refers to another object of the file, to a component, or to an array of either.</summary>
internal sealed class ContentReference(FieldInfo info)
{
    public FieldInfo Field => info;

    /// <summary>The name of the attribute with which content can name another object than <see cref="ObjectName"/>.</summary>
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
