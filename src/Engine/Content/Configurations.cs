using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>A configuration that may have a file of its own.</summary>
public interface IConfigurationAsset;

/// <summary>
/// Reads configurations from JSON into their classes. Keys are the names of the properties; an unknown one stops the load.
/// Where a property holds an <see cref="IConfigurationAsset"/>, a text is the key of its own file.
/// </summary>
public sealed class Configurations(ContentFiles files)
{
    private readonly Dictionary<Type, JsonSerializerOptions> _options = [];

    /// <summary>Reads "Gravitons/GravitonConfigurationSO" from the file of that name that ends in json.</summary>
    public T Read<T>(string key) where T : class
    {
        var file = key + ".json";
        try
        {
            return JsonSerializer.Deserialize<T>(files.Text(file), OptionsFor(typeof(T))) ?? throw new ContentException($"{file} is empty.");
        }
        catch (JsonException exception)
        {
            throw new ContentException($"{file}({exception.LineNumber + 1},{exception.BytePositionInLine + 1}): {exception.Path}: {exception.Message}", exception);
        }
    }

    internal JsonSerializerOptions OptionsFor(Type type)
    {
        if (_options.TryGetValue(type, out var known)) return known;
        return _options[type] = new JsonSerializerOptions
        {
            UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
            ReadCommentHandling = JsonCommentHandling.Skip,
            AllowTrailingCommas = true,
            Converters = { new JsonStringEnumConverter(), new VectorConverter(), new AssetConverter(this, type) },
        };
    }
}
