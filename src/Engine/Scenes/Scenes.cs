using Autofac;

namespace Corvamere.Engine;

/// <summary>
/// The loaded scenes, each with its name, and a root object that exists for the whole run. Scenes are content files that end in <c>.scene.xml</c>, in any
/// folder.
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
        _enable = EnableIfActive;
        _disable = Disable;
        _updates = new UpdateList(logger);
        _lateUpdates = new UpdateList(logger);
        Root = new SceneRoot(scope, new Injector(scope)) { Name = "Project", Scenes = this };
    }

    /// <summary>Raised when a scene is loaded and its objects are created and enabled.</summary>
    public event Action<string>? Loaded;

    /// <summary>An object that exists for the whole run.</summary>
    public SceneObject Root { get; }

    internal long Tick => _time.Tick;

    public bool IsLoaded(string name) => _loaded.ContainsKey(name);

    /// <summary>Returns the root of a loaded scene, or null.</summary>
    public SceneObject? Find(string name) => _loaded.GetValueOrDefault(name);

    public SceneObject? FindTag(string tag) => _tagged.GetValueOrDefault(tag);

    /// <summary>
    /// Loads a scene in addition to those that are already loaded, in the next tick. Does nothing if the scene is loaded. Throws if there is no scene with this
    /// name.
    /// </summary>
    public Task Load(string name)
    {
        if (IsLoaded(name)) return Task.CompletedTask;
        return _loading.TryGetValue(name, out var running) ? running : _loading[name] = LoadNext(name);
    }

    /// <summary>Removes a scene with all its objects, or cancels its loading. Does nothing if the scene isn't loaded.</summary>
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
        if (!_loading.Remove(name)) return; // The scene was unloaded before it was loaded.
        var key = _files.Find(name + Suffix) ?? throw new ContentException($"There is no scene '{name}'.");
        var content = _reader.Build(key);
        var root = Open(name);
        _loaded[name] = root;
        root.Add(content);
        Loaded?.Invoke(name);
    }
}
