using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Linq;

namespace Corvamere.Engine;

/// <summary>The files of the content folder, found by keys such as "Gravitons/Graviton.xml".</summary>
/// <remarks>A folder with a README file of its own only groups other folders, and isn't part of their keys.</remarks>
public sealed class ContentFiles : IDisposable
{
    private const string GroupMark = "README.md";

    private static readonly ConcurrentDictionary<(string Path, DateTime Written), object> Known = new();

    private readonly Dictionary<string, string> _groupOf = [];
    private readonly ConcurrentQueue<string> _touched = new();
    private FileSystemWatcher? _watcher;

    public ContentFiles(string folder)
    {
        Folder = Path.GetFullPath(folder);
        if (!Directory.Exists(Folder)) throw new ContentException($"There is no content folder '{folder}'.");
        foreach (var group in Directory.EnumerateDirectories(Folder).Where(static group => File.Exists(Path.Combine(group, GroupMark))))
        {
            foreach (var grouped in Directory.EnumerateDirectories(group)) _groupOf.Add(Path.GetFileName(grouped), Path.GetFileName(group));
        }
    }

    /// <summary>Raised with a file's key after the file was saved while the game runs. Needs <see cref="Watch"/>.</summary>
    public event Action<string>? Changed;

    /// <summary>The absolute path of the folder.</summary>
    public string Folder { get; }

    public IEnumerable<string> Keys => Directory.EnumerateFiles(Folder, "*", SearchOption.AllDirectories)
        .Where(static path => Path.GetFileName(path) != GroupMark).Select(KeyOf).Order(StringComparer.Ordinal);

    public bool Exists(string key) => File.Exists(PathOf(key));

    public string Text(string key) => Read(key, File.ReadAllText);

    public byte[] Bytes(string key) => Read(key, File.ReadAllBytes);

    /// <summary>Returns the result of reading a file, shared by all games in this process. Nobody may change the result.</summary>
    public T Shared<T>(string key, Func<byte[], T> read) where T : class
    {
        var path = PathOf(key);
        return (T)Known.GetOrAdd((path, File.GetLastWriteTimeUtc(path)), _ => read(Bytes(key)));
    }

    /// <summary>Returns the root of an XML file. Its elements know their line numbers.</summary>
    public XElement Xml(string key)
    {
        try
        {
            return XDocument.Parse(Text(key), LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException exception)
        {
            throw new ContentException(key, exception);
        }
    }

    /// <summary>Returns the path of a file, for libraries that open files themselves.</summary>
    public string PathOf(string key) =>
        key.IndexOf('/') is > 0 and var end && _groupOf.TryGetValue(key[..end], out var group)
            ? Path.Combine(Folder, group, key)
            : Path.Combine(Folder, key);

    /// <summary>Returns the key of the file with this name in any folder, or null. Throws if there are several.</summary>
    public string? Find(string fileName)
    {
        var found = Directory.GetFiles(Folder, fileName, SearchOption.AllDirectories);
        if (found.Length > 1) throw new ContentException($"'{fileName}' lies in {KeyOf(found[0])} and in {KeyOf(found[1])}.");
        return found.Length == 0 ? null : KeyOf(found[0]);
    }

    /// <summary>From now on, reports saved files at the next tick.</summary>
    public void Watch()
    {
        _watcher = new FileSystemWatcher(Folder) { IncludeSubdirectories = true, EnableRaisingEvents = true };
        _watcher.Changed += (_, e) => _touched.Enqueue(KeyOf(e.FullPath));

        // Many editors write a new file and then rename it to the old one's name.
        _watcher.Renamed += (_, e) => _touched.Enqueue(KeyOf(e.FullPath));
    }

    public void Dispose() => _watcher?.Dispose();

    internal void ReportChanges()
    {
        while (_touched.TryDequeue(out var key)) Changed?.Invoke(key);
    }

    private string KeyOf(string path)
    {
        var parts = Path.GetRelativePath(Folder, path).Replace('\\', '/').Split('/', 3);
        return parts.Length == 3 && _groupOf.GetValueOrDefault(parts[1]) == parts[0] ? $"{parts[1]}/{parts[2]}" : string.Join('/', parts);
    }

    private T Read<T>(string key, Func<string, T> read)
    {
        try
        {
            return read(PathOf(key));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new ContentException($"{key} can't be read: {exception.Message}", exception);
        }
    }
}
