using Autofac;

namespace Corvamere.Engine;

/// <summary>The services that are bound for one scene and live as long as it does.</summary>
public sealed partial class Scenes
{
    // Replaced as a whole, since a service may load and unload scenes in its tick.
    private (SceneRoot Scene, ITickable Service)[] _ticking = [];

    internal void TickServices()
    {
        foreach (var (scene, service) in _ticking)
        {
            if (!scene.Destroyed) Guard(service, static s => s.Tick());
        }
    }

    /// <summary>The top of a new scene, its services started.</summary>
    private SceneRoot Open(string name)
    {
        Bindings? bindings = null;
        var scope = _scope.BeginLifetimeScope(builder =>
        {
            bindings = new Bindings(builder, _logger);
            foreach (var bound in _scope.Resolve<IEnumerable<SceneInstaller>>().Where(bound => bound.Scene == name)) bound.Installer.Binds(bindings);
        });
        try
        {
            var services = bindings!.BuiltAtStart.Select(scope.Resolve).ToArray();
            foreach (var service in services.OfType<IInitializable>()) Guard(service, static s => s.Initialize());
            var root = new SceneRoot(scope, new Injector(scope)) { Name = name, Scenes = this };
            _ticking = [.. _ticking, .. services.OfType<ITickable>().Select(service => (root, service))];
            return root;
        }
        catch
        {
            scope.Dispose();
            throw;
        }
    }

    private void Close(SceneRoot scene)
    {
        _ticking = [.. _ticking.Where(ticking => ticking.Scene != scene)];
        scene.Scope.Dispose();
    }

    private void Guard<T>(T service, Action<T> call) where T : notnull
    {
        try
        {
            call(service);
        }
        catch (Exception exception)
        {
            _logger.LogError(exception, "{Service} of a scene failed.", service.GetType().Name);
        }
    }
}
