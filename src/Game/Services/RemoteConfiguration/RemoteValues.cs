using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quenvell.Game;

/// <summary>Converts values from outside to the types that features need.</summary>
internal static class RemoteValues
{
    private static readonly JsonSerializerOptions Options = new()
    {
        RespectNullableAnnotations = true,
        Converters = { new KnownKeysConverter(), new JsonStringEnumConverter() },
    };

    /// <summary>A string is read as JSON. An empty string gives the default value.</summary>
    public static T? Read<T>(JsonElement value)
    {
        if (value.ValueKind == JsonValueKind.String && typeof(T) != typeof(string))
        {
            var text = value.GetString()!;
            if (text.Length == 0) return default;
            value = JsonSerializer.Deserialize<JsonElement>(text);
        }

        return HasGaps(value) ? throw new JsonException("something in a list is missing.") : value.Deserialize<T>(Options);
    }

    public static string ReadText(JsonElement value) => value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText();

    public static int ReadInteger(JsonElement value) => int.Parse(ReadText(value), CultureInfo.InvariantCulture);

    private static bool HasGaps(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Array => value.EnumerateArray().Any(static item => item.ValueKind == JsonValueKind.Null || HasGaps(item)),
        JsonValueKind.Object => value.EnumerateObject().Any(static part => HasGaps(part.Value)),
        _ => false,
    };
}
