using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvamere.Engine;

/// <summary>A configuration that may be stored in its own file.</summary>
public interface IConfigurationAsset;

/// <summary>
/// Reads configurations from JSON. Keys are the names of properties, and an unknown key stops the load. Where a property holds an
/// <see cref="IConfigurationAsset"/>, a string is the key of another file.
/// </summary>
public sealed class Configurations(ContentFiles files)
{
    // The serializer needs time to learn about a type, so all games in this process share the options.
    private static readonly ConcurrentDictionary<Type, JsonSerializerOptions> Options = new();

    private const int Deepest = 32;

    [ThreadStatic] private static Configurations? _reading;
    [ThreadStatic] private static int _depth;

    /// <summary>Reads a configuration. The key "Gravitons/GravitonConfigurationSO" stands for the file of that name with the extension json.</summary>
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

    /// <summary>Reads a configuration to which the one that is being read refers.</summary>
    internal static T ReadNamed<T>(string key) where T : class => _reading!.Read<T>(key);

    internal static JsonSerializerOptions OptionsFor(Type type) => Options.GetOrAdd(type, static type => new JsonSerializerOptions
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new JsonStringEnumConverter(), new VectorConverter(), new AssetConverter(type) },
    });
}
