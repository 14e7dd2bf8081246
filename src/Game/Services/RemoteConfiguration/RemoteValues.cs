using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quenvell.Game;

/// <summary>Turns a value from outside into what a feature asks for.</summary>
internal static class RemoteValues
{
    private static readonly JsonSerializerOptions Options = new() { Converters = { new KnownKeysConverter(), new JsonStringEnumConverter() } };

    /// <summary>A text stands for the JSON in it, and an empty one for nothing.</summary>
    public static T? Read<T>(JsonElement value)
    {
        if (value.ValueKind != JsonValueKind.String || typeof(T) == typeof(string)) return value.Deserialize<T>(Options);
        var text = value.GetString()!;
        return text.Length == 0 ? default : JsonSerializer.Deserialize<T>(text, Options);
    }

    public static string ReadText(JsonElement value) => value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText();

    public static int ReadInteger(JsonElement value) => int.Parse(ReadText(value), CultureInfo.InvariantCulture);
}
