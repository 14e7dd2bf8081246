using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Corvamere.Engine;

/// <summary>Converts values to and from JSON. The type of a value is always that of its member; a file can't choose a type.</summary>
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
    /// Returns the options for writing. As long as there are no unknown parts, the converters that write them back are left out, because they are several times
    /// slower.
    /// </summary>
    /// <param name="types">Type information that was generated at compile time.</param>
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

    /// <summary>Reads a value. Returns false if any part of it is invalid.</summary>
    public static bool TryRead(ReadOnlySpan<byte> json, Type type, out object? value)
    {
        value = null;
        return !HasNaN(json) && TryReadAny(json, type, out value);
    }

    /// <summary>Reads a value that may contain NaN.</summary>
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

    private static bool HasNaN(ReadOnlySpan<byte> json)
    {
        var reader = new Utf8JsonReader(json);
        while (reader.Read())
        {
            if (reader.TokenType == JsonTokenType.String && reader.ValueTextEquals("NaN"u8)) return true;
        }

        return false;
    }
}
