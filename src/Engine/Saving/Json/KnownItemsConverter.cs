using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>
/// Reads lists, but leaves out records with a kind that this version of the game doesn't know. The game never sees them, and they are written back at the end
/// of the list.
/// </summary>
internal sealed class KnownItemsConverter : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) =>
        typeToConvert.IsArray
            ? typeToConvert.GetElementType()!.IsClass
            : typeToConvert.IsGenericType && typeToConvert.GetGenericTypeDefinition() == typeof(List<>);

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) => (JsonConverter)Activator.CreateInstance(
        typeToConvert.IsArray
            ? typeof(ArrayConverter<>).MakeGenericType(typeToConvert.GetElementType()!)
            : typeof(ListConverter<>).MakeGenericType(typeToConvert.GetGenericArguments()))!;

    private static List<T> ReadKnown<T>(ref Utf8JsonReader reader, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.StartArray) throw new JsonException("This is no list.");
        var (known, unknown) = (new List<T>(), new List<JsonElement>());
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            var item = reader;
            try
            {
                known.Add(JsonSerializer.Deserialize<T>(ref reader, options) ?? throw new JsonException("Something in a list is missing."));
            }
            catch (UnknownKindException)
            {
                reader = item;
                unknown.Add(JsonElement.ParseValue(ref reader));
            }
        }

        if (unknown.Count > 0) UnknownParts.Keep(known, unknown);
        return known;
    }

    private static void WriteAll<T>(Utf8JsonWriter writer, ReadOnlySpan<T> known, object owner, JsonSerializerOptions options)
    {
        writer.WriteStartArray();
        foreach (var item in known) JsonSerializer.Serialize(writer, item, options);
        foreach (var json in UnknownParts.Of<List<JsonElement>>(owner) ?? []) json.WriteTo(writer);
        writer.WriteEndArray();
    }

    private sealed class ListConverter<T> : JsonConverter<List<T>>
    {
        public override List<T> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => ReadKnown<T>(ref reader, options);

        public override void Write(Utf8JsonWriter writer, List<T> value, JsonSerializerOptions options) =>
            WriteAll(writer, CollectionsMarshal.AsSpan(value), value, options);
    }

    private sealed class ArrayConverter<T> : JsonConverter<T[]>
    {
        public override T[] Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            var known = ReadKnown<T>(ref reader, options);
            // Not the shared empty array, because unknown parts are attached to the array object.
            var items = new T[known.Count];
            known.CopyTo(items);
            if (UnknownParts.Of<List<JsonElement>>(known) is { } unknown) UnknownParts.Keep(items, unknown);
            return items;
        }

        public override void Write(Utf8JsonWriter writer, T[] value, JsonSerializerOptions options) => WriteAll<T>(writer, value, value, options);
    }
}
