using System.Collections.Concurrent;
using System.Reflection;

namespace Corvamere.Engine;

/// <summary>The types of objects and components that content may use, and what content may set on them.</summary>
public sealed class ContentTypes
{
    private static readonly ConcurrentDictionary<string, ContentTypes> Known = new();

    private readonly Dictionary<string, Type> _types = [];
    private readonly ConcurrentDictionary<Type, TypeShape> _shapes = new();

    private ContentTypes(Assembly[] assemblies)
    {
        foreach (var type in assemblies.SelectMany(assembly => assembly.GetTypes()).Where(IsContent))
        {
            if (!_types.TryAdd(type.Name, type))
                throw new ContentException($"Content can't tell {type.FullName} from {_types[type.Name].FullName}.");
        }
    }

    /// <summary>Returns the types of these assemblies. Games with the same assemblies share the result.</summary>
    public static ContentTypes Of(params IEnumerable<Assembly> assemblies)
    {
        var distinct = assemblies.Distinct().ToArray();
        return Known.GetOrAdd(string.Join('\n', distinct.Select(static assembly => assembly.FullName)), _ => new ContentTypes(distinct));
    }

    internal IEnumerable<string> Names => _types.Keys;

    internal Type? Find(string name) => _types.GetValueOrDefault(name);

    internal TypeShape ShapeOf(Type type) => _shapes.GetOrAdd(type, static type => new TypeShape(type));

    private static bool IsContent(Type type) =>
        !type.IsAbstract && !type.IsNested && (type.IsAssignableTo(typeof(SceneObject)) || type.IsAssignableTo(typeof(SceneComponent)))
        && type.GetConstructor(Type.EmptyTypes) is not null;
}
