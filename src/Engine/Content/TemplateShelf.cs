using System.Collections.Concurrent;

namespace Corvamere.Engine;

/// <summary>The templates of a content folder. All games in this process that use the folder share them.</summary>
internal sealed class TemplateShelf
{
    private static readonly ConcurrentDictionary<(string Folder, ContentTypes Types), TemplateShelf> Known = new();

    private readonly Dictionary<string, Template> _templates = [];
    private readonly Lock _lock = new();

    public static TemplateShelf Of(ContentFiles files, ContentTypes types) => Known.GetOrAdd((files.Folder, types), static _ => new TemplateShelf());

    /// <summary>If another thread is reading a template, callers wait until it is done.</summary>
    public Template Get<T>(string key, T reader, Func<T, string, Template> read)
    {
        lock (_lock)
        {
            if (!_templates.TryGetValue(key, out var template)) _templates[key] = template = read(reader, key);
            return template;
        }
    }

    public void Clear()
    {
        lock (_lock) _templates.Clear();
    }
}
