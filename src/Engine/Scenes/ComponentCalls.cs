/*
 * Looks up by reflection, once for each component type, which tick methods it overrides, and
 * Scenes picks the update lists from the cached flags when it enables a component.
 */
using System.Reflection;

namespace Corvamere.Engine;

/// <summary>The calls that a type of component overrides. Other calls are skipped, so that they cost nothing.</summary>
[Flags]
internal enum ComponentCalls : byte
{
    None = 0,
    Start = 1,
    Update = 2,
    /// <summary>
    /// Even alone, this flag puts a component on the main update list too, since LateUpdate does
    /// nothing until Update has set IsStarted.
    /// </summary>
    LateUpdate = 4,
}

internal sealed class ComponentCallTable
{
    private readonly Dictionary<Type, ComponentCalls> _calls = [];

    public ComponentCalls Of(SceneComponent component)
    {
        var type = component.GetType();
        if (_calls.TryGetValue(type, out var known)) return known;
        var found = (Overrides(type, "Started") ? ComponentCalls.Start : 0)
            | (Overrides(type, "Updated") ? ComponentCalls.Update : 0)
            | (Overrides(type, "LateUpdated") ? ComponentCalls.LateUpdate : 0);
        return _calls[type] = found;
    }

    /// <summary>
    /// An override inherited from a class in between counts too. A name that SceneComponent doesn't
    /// declare gives null and throws here, so rename both together.
    /// </summary>
    private static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(SceneComponent);
}
