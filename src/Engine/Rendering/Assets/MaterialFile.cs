/*
 * Turns the JSON text of a material file into a Material. Read deserialises the text into this
 * class, copies the plain properties, fetches textures through the given function and passes each
 * remaining value to Set, which picks the shader type from the JSON kind. Malformed JSON and
 * unsuitable values end in a ContentException that names the file.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

internal sealed class MaterialFile
{
    public const string Extension = ".material.json";

    /// <summary>
    /// The web defaults expect camel case but ignore case, which is turned off here. As unknown
    /// names are refused too, "oneSided" is accepted and "OneSided" is an error.
    /// </summary>
    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web)
    {
        PropertyNameCaseInsensitive = false,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new JsonStringEnumConverter() },
    };

    public required string Vertex { get; init; }

    public required string Fragment { get; init; }

    public string[] Defines { get; init; } = [];

    public required RenderPass Pass { get; init; }

    public int Order { get; init; }

    public bool Opaque { get; init; }

    public bool Sorted { get; init; }

    public bool OneSided { get; init; }

    public bool Detail { get; init; }

    /// <summary>Keys of textures, by their names in the shader.</summary>
    public Dictionary<string, string> Textures { get; init; } = [];

    /// <summary>Each value is a number, a list of two to four numbers, or a colour such as "#FF4058".</summary>
    public Dictionary<string, JsonElement> Values { get; init; } = [];

    public static Material Read(string file, string text, Func<string, Texture> textures)
    {
        MaterialFile content;
        try
        {
            // Null comes from a file that holds just the JSON word null. A text without any JSON
            // raises a JsonException instead.
            content = JsonSerializer.Deserialize<MaterialFile>(text, Options) ?? throw new ContentException($"{file} is empty.");
        }
        catch (JsonException exception)
        {
            throw new ContentException(file, exception);
        }

        // The name is the file without its extension: "Particles/Ball.material.json" becomes
        // "Particles/Ball". The end is cut by length, without a check, so callers must pass a file
        // with this extension.
        var material = new Material
        {
            Name = file[..^Extension.Length], VertexShader = content.Vertex, FragmentShader = content.Fragment, Defines = content.Defines,
            Pass = content.Pass, Order = content.Order, Opaque = content.Opaque, Sorted = content.Sorted, OneSided = content.OneSided, Detail = content.Detail,
        };
        foreach (var (name, key) in content.Textures) material.Values.Set(name, textures(key));
        foreach (var (name, value) in content.Values)
        {
            if (!Set(material.Values, name, value))
                throw new ContentException($"{file}({LineOf(text, name)}): '{name}' is no number, colour or list of numbers.");
        }

        return material;
    }

    private static bool Set(ShaderValues values, string name, JsonElement value)
    {
        switch (value.ValueKind)
        {
            case JsonValueKind.Number:
                // Whole numbers become floats too, so a file can't set a value of kind Int.
                values.Set(name, value.GetSingle());
                return true;
            case JsonValueKind.String when Light.TryParse(value.GetString()!) is { } colour:
                values.Set(name, colour);
                return true;
            case JsonValueKind.Array when Numbers(value) is { Length: >= 2 and <= 4 } numbers:
                // Relies on Float to Vector4 being consecutive in ShaderValueKind: 3 numbers give
                // 0 + 3 - 1 = 2, which is Vector3.
                values.Set(name, ShaderValueKind.Float + numbers.Length - 1, numbers);
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Returns null if any item isn't a number. An empty list gives an empty array, which the
    /// length check in Set turns down.
    /// </summary>
    private static float[]? Numbers(JsonElement list) =>
        list.EnumerateArray().All(item => item.ValueKind == JsonValueKind.Number) ? [.. list.EnumerateArray().Select(item => item.GetSingle())] : null;

    private static int LineOf(string text, string name) =>
        text.AsSpan(0, Math.Max(0, text.IndexOf($"\"{name}\"", StringComparison.Ordinal))).Count('\n') + 1;
}
