using System.Collections;
using System.Reflection;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>
/// Writes a made-up value of a type. The first value of each type takes a hundred times as long as the next, which would hold up
/// the tick that ends with the first save.
/// </summary>
internal static class SavePractice
{
    private const int Depth = 6;

    public static void Write(Type type, IJsonTypeInfoResolver types) => new SaveJsonWriter(types).Write(MakeUp(type, Depth), type);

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
