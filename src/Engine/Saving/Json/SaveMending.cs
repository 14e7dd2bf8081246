using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvamere.Engine;

/// <summary>Removes invalid parts from a value, so that one wrong number doesn't make the rest unreadable.</summary>
internal static class SaveMending
{
    /// <summary>Returns the valid parts of the value, or false if there are none.</summary>
    public static bool TryRead(byte[] json, Type type, out object? value)
    {
        value = null;
        try
        {
            return Mend(JsonNode.Parse(Encoding.UTF8.GetString(json)), type) is { } mended
                && SaveJson.TryReadAny(JsonSerializer.SerializeToUtf8Bytes(mended), type, out value);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            return false;
        }
    }

    private static JsonNode? Mend(JsonNode? node, Type type)
    {
        if (node is JsonArray array && ItemOf(type) is { } item)
            return new JsonArray([.. array.Select(part => Mend(part, item)?.DeepClone()).Where(static part => part is not null)]);
        if (node is JsonObject parts)
        {
            node = new JsonObject();
            foreach (var (name, part) in parts)
            {
                var sound = PartOf(type, name) is { } partType ? Mend(part, partType) : part;
                if (sound is not null) node[name] = sound.DeepClone();
            }
        }

        var isNoNumber = type != typeof(string) && node is JsonValue value && value.TryGetValue(out string? text) && text == "NaN";
        return node is not null && !isNoNumber && IsSound(node, type) ? node : null;
    }

    // A kind that only a newer version knows isn't damage. The converter of the surrounding list or map handles it.
    private static bool IsSound(JsonNode node, Type type)
    {
        try
        {
            node.Deserialize(type, SaveJson.Values);
            return true;
        }
        catch (UnknownKindException)
        {
            return true;
        }
        catch (Exception error) when (SaveJson.IsUnreadable(error))
        {
            return false;
        }
    }

    private static Type? ItemOf(Type type) => type.IsArray ? type.GetElementType()
        : !type.IsGenericType ? null
        : type.GetGenericArguments() is [var key, var value] ? typeof(SavedPair<,>).MakeGenericType(key, value)
        : type.GetGenericArguments()[0];

    private static Type? PartOf(Type type, string name)
    {
        // The key of a pair must be whole, since a part of it would be the key of another value.
        if (type.IsGenericType && type.GetGenericArguments() is [_, var value])
            return type.GetGenericTypeDefinition() == typeof(SavedPair<,>) && name != nameof(SavedPair<,>.Value) ? null : value;
        const BindingFlags members = BindingFlags.Instance | BindingFlags.Public;
        return type.GetField(name, members)?.FieldType ?? type.GetProperty(name, members)?.PropertyType;
    }
}
