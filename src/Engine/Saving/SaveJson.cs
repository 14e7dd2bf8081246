using System.Buffers;
using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>
/// Values and files as JSON. A value's type is always that of the member it belongs to; nothing in a file can name a type.
/// </summary>
internal static class SaveJson
{
    private static readonly JsonSerializerOptions Values = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new UtcDateConverter(), new KnownKeysConverter(), new RecordKeyMapConverter() },
    };

    public static byte[] Write(object? value, Type type) => JsonSerializer.SerializeToUtf8Bytes(value, type, Values);

    public static object? Read(byte[] json, Type type) => JsonSerializer.Deserialize(json, type, Values);

    /// <summary>One file: its keys in order, each with the JSON of its value.</summary>
    public static byte[] WriteFile(IEnumerable<KeyValuePair<string, byte[]>> entries)
    {
        var file = new ArrayBufferWriter<byte>();
        using (var writer = new Utf8JsonWriter(file, new JsonWriterOptions { Indented = true }))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in entries)
            {
                writer.WritePropertyName(key);
                writer.WriteRawValue(value, skipInputValidation: true);
            }

            writer.WriteEndObject();
        }

        return file.WrittenSpan.ToArray();
    }

    public static Dictionary<string, byte[]> ReadFile(byte[] file)
    {
        using var document = JsonDocument.Parse(file);
        Dictionary<string, byte[]> entries = [];
        foreach (var property in document.RootElement.EnumerateObject())
            entries[property.Name] = JsonMarshal.GetRawUtf8Value(property.Value).ToArray();
        return entries;
    }
}
