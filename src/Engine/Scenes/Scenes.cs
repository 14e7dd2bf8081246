using Autofac;

namespace Corvamere.Engine;

/// <summary>
/// The scenes that are loaded side by side, each by its name, above one that lasts for the whole run.
/// Scenes are content files that end in <c>.scene.xml</c>, wherever they lie.
/// </summary>
public sealed partial class Scenes
{
    private const string Suffix = ".scene.xml";

    private readonly GameTime _time;
    private readonly Waits _waits;
    private readonly ContentFiles _files;
    private readonly TemplateReader _reader;
    private readonly ILifetimeScope _scope;
    private readonly ILogger<Scenes> _logger;
    private readonly Dictionary<string, SceneRoot> _loaded = [];
    private readonly Dictionary<string, Task> _loading = [];
    private readonly Dictionary<string, SceneObject> _tagged = [];
    private readonly Lifetime _lifetime = new();

    public Scenes(GameTime time, Waits waits, ContentFiles files, TemplateReader reader, ILifetimeScope scope, ILogger<Scenes> logger)
    {
        (_time, _waits, _files, _reader, _scope, _logger) = (time, waits, files, reader, scope, logger);
        (_enable, _disable) = (EnableIfActive, Disable);
        _updates = new UpdateList(logger);
        _lateUpdates = new UpdateList(logger);
        Root = new SceneRoot(scope, new Injector(scope)) { Name = "Project", Scenes = this };
    }

    /// <summary>A scene is there, its objects created and enabled.</summary>
    public event Action<string>? Loaded;

    /// <summary>Lasts for the whole run.</summary>
    public SceneObject Root { get; }

    internal long Tick => _time.Tick;

    public bool IsLoaded(string name) => _loaded.ContainsKey(name);

    /// <summary>The top of a loaded scene.</summary>
    public SceneObject? Find(string name) => _loaded.GetValueOrDefault(name);

    public SceneObject? FindTag(string tag) => _tagged.GetValueOrDefault(tag);

    /// <summary>Adds a scene beside those that are there. An unknown name is an error; a loaded one changes nothing.</summary>
    public Task Load(string name)
    {
        if (IsLoaded(name)) return Task.CompletedTask;
        return _loading.TryGetValue(name, out var running) ? running : _loading[name] = LoadNext(name);
    }

    /// <summary>Takes a scene away with all that is in it. One that is on its way does not come; one that is not loaded changes nothing.</summary>
    public void Unload(string name)
    {
        _loading.Remove(name);
        if (!_loaded.Remove(name, out var root)) return;
        root.Destroy();
    }

    internal void UnloadAll()
    {
        foreach (var name in _loaded.Keys.ToArray()) Unload(name);
        Root.DestroyChildren();
        Sweep();
        _lifetime.End();
    }

    private async Task LoadNext(string name)
    {
        await _waits.NextTick(_lifetime);
        if (!_loading.Remove(name)) return; // Somebody wanted it gone meanwhile.
        var key = _files.Find(name + Suffix) ?? throw new ContentException($"There is no scene '{name}'.");
        var content = _reader.Build(key);
        var root = Open(name);
        _loaded[name] = root;
        root.Add(content);
        Loaded?.Invoke(name);
    }
}
