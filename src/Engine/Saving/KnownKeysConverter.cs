/*
 * Converts dictionaries with enum keys to and from JSON objects with the kinds' names as property
 * names. Reading goes through a dictionary with string keys, from which the entries with defined
 * kinds are copied. The rest isn't kept anywhere, so writing the map again produces just the
 * entries it holds.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>
/// Reads maps by kind and leaves out the kinds that this version of the game does not know. Otherwise one new resource in a
/// save or a table from outside would cost all the others.
/// </summary>
public sealed class KnownKeysConverter : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) => IsMapByKind(typeToConvert);

    internal static bool IsMapByKind(Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>) && type.GetGenericArguments()[0].IsEnum;

    /// <summary>
    /// Parsing alone isn't enough, since it accepts any number in range as text: "99" parses but
    /// isn't defined unless a kind has that value. Names are case-sensitive.
    /// </summary>
    internal static bool IsKnown(string name, Type kinds) => Enum.TryParse(kinds, name, out var kind) && Enum.IsDefined(kinds, kind);

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<,>).MakeGenericType(typeToConvert.GetGenericArguments()))!;

    private sealed class Converter<TKey, TValue> : JsonConverter<Dictionary<TKey, TValue>> where TKey : struct, Enum
    {
        public override Dictionary<TKey, TValue> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            var known = new Dictionary<TKey, TValue>();
            // The values are converted before the names are checked, so even the value under an
            // unknown name must be a valid TValue, or the whole map fails.
            foreach (var (name, value) in JsonSerializer.Deserialize<Dictionary<string, TValue>>(ref reader, options)!)
            {
                // Null values are dropped even under a known name.
                if (value is not null && Enum.TryParse<TKey>(name, out var key) && Enum.IsDefined(key)) known[key] = value;
            }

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

            writer.WriteEndObject();
        }
    }
}
