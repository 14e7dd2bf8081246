using System.Collections.Concurrent;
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
    // What the serializer learns about a type takes it a while, so all games of a process share it.
    private static readonly ConcurrentDictionary<Type, JsonSerializerOptions> Options = new();

    private const int Deepest = 32;

    [ThreadStatic] private static Configurations? _reading;
    [ThreadStatic] private static int _depth;

    /// <summary>Reads "Gravitons/GravitonConfigurationSO" from the file of that name that ends in json.</summary>
    public T Read<T>(string key) where T : class
    {
        var file = key + ".json";
        if (_depth == Deepest) throw new ContentException($"{file} names itself, or one that does.");
        var before = _reading;
        _reading = this;
        _depth++;
        try
        {
            return JsonSerializer.Deserialize<T>(files.Text(file), OptionsFor(typeof(T))) ?? throw new ContentException($"{file} is empty.");
        }
        catch (JsonException exception)
        {
            throw new ContentException(file, exception);
        }
        finally
        {
            _reading = before;
            _depth--;
        }
    }

    /// <summary>Reads a configuration that another one names, for the game whose configuration is being read.</summary>
    internal static T ReadNamed<T>(string key) where T : class => _reading!.Read<T>(key);

    internal static JsonSerializerOptions OptionsFor(Type type) => Options.GetOrAdd(type, static type => new JsonSerializerOptions
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new JsonStringEnumConverter(), new VectorConverter(), new AssetConverter(type) },
    });
}
