using System.Reflection;
using Autofac;

namespace Corvamere.Engine;

/// <summary>Passes services to objects that the container hasn't created, by calling every method named Init. The base class comes first.</summary>
public sealed class Injector(ILifetimeScope scope)
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly Dictionary<Type, Entry[]> _entries = [];

    public void Inject(object target)
    {
        foreach (var entry in EntriesOf(target.GetType()))
        {
            var services = new object[entry.Services.Length];
            for (var i = 0; i < services.Length; i++) services[i] = scope.Resolve(entry.Services[i]);
            entry.Init.Invoke(target, BindingFlags.DoNotWrapExceptions, null, services, null);
        }
    }

    private Entry[] EntriesOf(Type type)
    {
        if (_entries.TryGetValue(type, out var known)) return known;
        var found = new List<Entry>();
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            if (at.GetMethod("Init", Declared) is not { } init) continue;
            found.Insert(0, new Entry(init, [.. init.GetParameters().Select(parameter => parameter.ParameterType)]));
        }

        return _entries[type] = [.. found];
    }

    private sealed record Entry(MethodInfo Init, Type[] Services);
}
