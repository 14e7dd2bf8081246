using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>
/// Writes an artificial value of a type in advance. The first value of each type takes a hundred times longer than later ones, which would delay the tick of
/// the first save.
/// </summary>
internal static class SavePractice
{
    private const int Depth = 6;

    private static readonly ConcurrentDictionary<(Type Type, IJsonTypeInfoResolver Types), bool> Begun = new();

    /// <summary>Starts writing on another thread. Each type is only written once per process.</summary>
    public static void Begin(Type type, IJsonTypeInfoResolver types, ILogger log)
    {
        if (Begun.TryAdd((type, types), true)) Task.Run(() => Write(type, types, log));
    }

    private static void Write(Type type, IJsonTypeInfoResolver types, ILogger log)
    {
        try
        {
            new SaveJsonWriter(types).Write(MakeUp(type, Depth), type);
        }
        catch (Exception error)
        {
            log.LogWarning(error, "No value of {Type} can be made up, so the first save of one takes long", type);
        }
    }

    private static object? MakeUp(Type type, int depth)
    {
        if (depth == 0) return null;
        if (type == typeof(string)) return "";
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(MakeUp(type.GetElementType()!, depth - 1), 0);
            return array;
        }

        var made = Activator.CreateInstance(type);
        var parts = type.GetGenericArguments();
        if (made is IDictionary map) map.Add(MakeUp(parts[0], depth - 1)!, MakeUp(parts[1], depth - 1));
        else if (made is IList list) list.Add(MakeUp(parts[0], depth - 1));
        else if (!type.IsPrimitive)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public)) field.SetValue(made, MakeUp(field.FieldType, depth - 1));
        return made;
    }
}
