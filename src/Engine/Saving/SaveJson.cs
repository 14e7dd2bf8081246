using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>Values as JSON. A value's type is always that of the member it belongs to; nothing in a file can name a type.</summary>
internal static class SaveJson
{
    public static readonly JsonSerializerOptions Values = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new UtcDateConverter(), new KnownKeysConverter(), new RecordKeyMapConverter() },
    };

    public static byte[] Write(object? value, Type type) => JsonSerializer.SerializeToUtf8Bytes(value, type, Values);

    /// <summary>Reads a value whose every part is sound; false when one is not.</summary>
    public static bool TryRead(ReadOnlySpan<byte> json, Type type, out object? value)
    {
        value = null;
        var hasNothing = json.IndexOf("\"NaN\""u8) >= 0 || json.IndexOf("[null"u8) >= 0 || json.IndexOf(",null"u8) >= 0;
        return !hasNothing && TryReadAny(json, type, out value);
    }

    /// <summary>Reads a value that may hold numbers that are none, and records that are not there.</summary>
    public static bool TryReadAny(ReadOnlySpan<byte> json, Type type, out object? value)
    {
        try
        {
            value = JsonSerializer.Deserialize(json, type, Values);
            return true;
        }
        catch (Exception error) when (error is JsonException or NotSupportedException or InvalidOperationException or FormatException)
        {
            value = null;
            return false;
        }
    }

    /// <summary>What a map by kind holds of kinds that only a newer version of the game knows, as JSON after a comma.</summary>
    public static byte[] FindUnknown(byte[] json, Type type)
    {
        if (!KnownKeysConverter.IsMapByKind(type)) return [];
        var unknown = new StringBuilder();
        using var map = JsonDocument.Parse(json);
        if (map.RootElement.ValueKind != JsonValueKind.Object) return [];
        foreach (var entry in map.RootElement.EnumerateObject())
        {
            if (!KnownKeysConverter.IsKnown(entry.Name, type.GetGenericArguments()[0])) unknown.Append(',').Append(JsonSerializer.Serialize(entry.Name)).Append(':').Append(entry.Value.GetRawText());
        }

        return Encoding.UTF8.GetBytes(unknown.ToString());
    }

    /// <summary>Gives a map back what <see cref="FindUnknown"/> found in it.</summary>
    public static byte[] Join(byte[] map, byte[] unknown) =>
        unknown.Length == 0 || map is not [(byte)'{', .., (byte)'}'] ? map : [.. map.AsSpan(0, map.Length - 1), .. unknown.AsSpan(map.Length == 2 ? 1 : 0), (byte)'}'];
}
