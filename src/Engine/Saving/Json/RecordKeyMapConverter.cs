/*
 * Converts Dictionary and OrderedDictionary objects whose keys can't serve as property names to
 * and from a JSON array of SavedPair objects. Reading fills a new map in the order of the array,
 * and writing streams the pairs from the map.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>Writes maps whose keys are records, such as cells, as a list of keys and values in the map's order.</summary>
internal sealed class RecordKeyMapConverter : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) => KeyAndValue(typeToConvert) is [Type key, _] && !CanBeName(key);

    /// <summary>
    /// The map type itself comes first, so one converter class serves both kinds of map and can
    /// create either with new TMap().
    /// </summary>
    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<,,>).MakeGenericType([typeToConvert, .. KeyAndValue(typeToConvert)]))!;

    /// <summary>
    /// Enums and types directly in the System namespace, such as string, int or Guid, are left to
    /// other converters.
    /// </summary>
    private static bool CanBeName(Type key) => key.IsEnum || key.Namespace == nameof(System);

    private static Type[] KeyAndValue(Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() is { } map && (map == typeof(Dictionary<,>) || map == typeof(OrderedDictionary<,>))
            ? type.GetGenericArguments()
            : [];

    private sealed class Converter<TMap, TKey, TValue> : JsonConverter<TMap> where TMap : class, IDictionary<TKey, TValue>, new()
    {
        public override TMap? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            var map = new TMap();
            foreach (var pair in JsonSerializer.Deserialize<SavedPair<TKey, TValue>[]>(ref reader, options)!)
            {
                // Pairs with a null value are left out. If a key occurs twice, the later value
                // wins.
                if (pair.Value is not null) map[pair.Key] = pair.Value;
            }

            return map;
        }

        public override void Write(Utf8JsonWriter writer, TMap value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, Pairs(value), options);

        /// <summary>
        /// Don't collect this sequence before serializing it: for a map with A = 1 and B = 2,
        /// ToArray would hold the pair B = 2 twice.
        /// </summary>
        private static IEnumerable<SavedPair<TKey, TValue>> Pairs(TMap map)
        {
            // Each pair is written before the next one is requested, so a single object is enough.
            var pair = new SavedPair<TKey, TValue>();
            foreach (var (key, value) in map)
            {
                pair.Key = key;
                pair.Value = value;
                yield return pair;
            }
        }
    }
}
