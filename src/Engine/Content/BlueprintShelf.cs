using System.Collections.Concurrent;

namespace Corvamere.Engine;

/// <summary>The blueprints of a content folder. All games in this process that use the folder share them.</summary>
internal sealed class BlueprintShelf
{
    private static readonly ConcurrentDictionary<(string Folder, ContentTypes Types), BlueprintShelf> Known = new();

    private readonly Dictionary<string, Blueprint> _blueprints = [];
    private readonly Lock _lock = new();

    public static BlueprintShelf Of(ContentFiles files, ContentTypes types) => Known.GetOrAdd((files.Folder, types), static _ => new BlueprintShelf());

    /// <summary>If another thread is reading a blueprint, callers wait until it is done.</summary>
    public Blueprint Get<T>(string key, T reader, Func<T, string, Blueprint> read)
    {
        lock (_lock)
        {
            if (!_blueprints.TryGetValue(key, out var blueprint)) _blueprints[key] = blueprint = read(reader, key);
            return blueprint;
        }
    }

    public void Clear()
    {
        lock (_lock) _blueprints.Clear();
    }
}
