using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>Values as JSON. A value's type is always that of the member it belongs to; nothing in a file can name a type.</summary>
internal static class SaveJson
{
    public static readonly JsonSerializerOptions Values = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new UtcDateConverter(), new KnownKindConverter(), new KnownKeysConverter(), new KnownItemsConverter(), new RecordKeyMapConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { SavedRecords.Shape } },
    };

    private static readonly ConcurrentDictionary<IJsonTypeInfoResolver, JsonSerializerOptions> OnlyKnown = new();

    /// <summary>
    /// How values are written. While there are no unknown parts, this leaves out the converters that give them back: they cost several times as much.
    /// </summary>
    /// <param name="types">Those that the compiler has prepared.</param>
    public static JsonSerializerOptions Writing(IJsonTypeInfoResolver types) => UnknownParts.Exist
        ? Values
        : OnlyKnown.GetOrAdd(types, static types => new JsonSerializerOptions
        {
            IncludeFields = Values.IncludeFields,
            IgnoreReadOnlyProperties = Values.IgnoreReadOnlyProperties,
            NumberHandling = Values.NumberHandling,
            Converters = { new UtcDateConverter(), new RecordKeyMapConverter(), PlaceWriters.All[0], PlaceWriters.All[1], PlaceWriters.All[2] },
            TypeInfoResolver = JsonTypeInfoResolver.Combine(types, new DefaultJsonTypeInfoResolver()),
        });

    /// <summary>Reads a value whose every part is sound; false when one is not.</summary>
    public static bool TryRead(ReadOnlySpan<byte> json, Type type, out object? value)
    {
        value = null;
        return !HasGaps(json) && TryReadAny(json, type, out value);
    }

    /// <summary>Reads a value that may hold numbers that are none, and records that are not there.</summary>
    public static bool TryReadAny(ReadOnlySpan<byte> json, Type type, out object? value)
    {
        try
        {
            value = JsonSerializer.Deserialize(json, type, Values);
            return true;
        }
        catch (Exception error) when (IsUnreadable(error))
        {
            value = null;
            return false;
        }
    }

    public static bool IsUnreadable(Exception error) =>
        error is JsonException or NotSupportedException or InvalidOperationException or FormatException or ArgumentException;

    /// <summary>Whether a list lacks one of its records, or a number is none.</summary>
    private static bool HasGaps(ReadOnlySpan<byte> json)
    {
        var reader = new Utf8JsonReader(json);
        for (var before = JsonTokenType.None; reader.Read(); before = reader.TokenType)
        {
            if (reader.TokenType == JsonTokenType.Null && before is not (JsonTokenType.None or JsonTokenType.PropertyName)) return true;
            if (reader.TokenType == JsonTokenType.String && reader.ValueTextEquals("NaN"u8)) return true;
        }

        return false;
    }
}
