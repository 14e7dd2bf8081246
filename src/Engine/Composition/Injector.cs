using System.Reflection;
using Autofac;

namespace Corvamere.Engine;

/// <summary>Gives components the services for which they have a field with <see cref="ServiceAttribute"/>.</summary>
public sealed class Injector(ILifetimeScope scope)
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly Dictionary<Type, FieldInfo[]> _fields = [];

    public void Inject(SceneComponent component)
    {
        foreach (var field in FieldsOf(component.GetType())) field.SetValue(component, scope.Resolve(field.FieldType));
    }

    private FieldInfo[] FieldsOf(Type type)
    {
        if (_fields.TryGetValue(type, out var known)) return known;
        var found = new List<FieldInfo>();
        for (var at = type; at != typeof(SceneComponent); at = at.BaseType!)
            found.AddRange(at.GetFields(Declared).Where(static field => field.IsDefined(typeof(ServiceAttribute))));

        return _fields[type] = [.. found];
    }
}
