/*
 * Converts dictionaries with enum keys to and from JSON objects that use the kinds' names as
 * property names. Reading splits the object into raw elements first and converts them one by one,
 * so an unknown kind costs its own entry and not the map. Entries set aside are attached to the
 * resulting dictionary through UnknownParts. Writing looks them up by that same object, so a
 * copied dictionary loses them.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>
/// Reads maps whose keys are kinds, but leaves out kinds that this version of the game doesn't know. Otherwise a single new resource in a save or table would
/// make the whole map unreadable. Unknown kinds are written back.
/// </summary>
public sealed class KnownKeysConverter : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) =>
        typeToConvert.IsGenericType && typeToConvert.GetGenericTypeDefinition() == typeof(Dictionary<,>) && typeToConvert.GetGenericArguments()[0].IsEnum;

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<,>).MakeGenericType(typeToConvert.GetGenericArguments()))!;

    private sealed class Converter<TKey, TValue> : JsonConverter<Dictionary<TKey, TValue>> where TKey : struct, Enum
    {
        public override Dictionary<TKey, TValue> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            var known = new Dictionary<TKey, TValue>();
            var unknown = new Dictionary<string, JsonElement>();
            foreach (var (name, json) in JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(ref reader, options)!)
            {
                try
                {
                    // TryParse also accepts numbers as text: "7" parses even if no kind has the
                    // value 7, and IsDefined then rejects it. A null value under a known name is
                    // dropped and not kept as unknown.
                    if (!Enum.TryParse<TKey>(name, out var key) || !Enum.IsDefined(key)) unknown[name] = json;
                    else if (json.Deserialize<TValue>(options) is { } value) known[key] = value;
                }
                catch (UnknownKindException)
                {
                    // The key is known here, but something inside its value isn't. Other JSON
                    // errors aren't caught and fail the whole map.
                    unknown[name] = json;
                }
            }

            // Keep also sets UnknownParts.Exist, which switches SaveJson.Writing to the slower
            // options, so it isn't called for nothing.
            if (unknown.Count > 0) UnknownParts.Keep(known, unknown);
            return known;
        }

        public override void Write(Utf8JsonWriter writer, Dictionary<TKey, TValue> value, JsonSerializerOptions options)
        {
            writer.WriteStartObject();
            foreach (var (key, item) in value)
            {
                writer.WritePropertyName(key.ToString());
                JsonSerializer.Serialize(writer, item, options);
            }

            foreach (var (name, json) in UnknownParts.Of<Dictionary<string, JsonElement>>(value) ?? [])
            {
                writer.WritePropertyName(name);
                json.WriteTo(writer);
            }

            writer.WriteEndObject();
        }
    }
}
