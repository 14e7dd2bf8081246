using Autofac;

namespace Corvamere.Engine;

/// <summary>The services that are bound for one scene and exist as long as the scene.</summary>
public sealed partial class Scenes
{
    // The array is replaced instead of changed, because a service may load or unload scenes in its tick.
    private (SceneRoot Scene, ITickable Service)[] _ticking = [];

    internal void TickServices()
    {
        foreach (var (scene, service) in _ticking)
        {
            if (!scene.Destroyed) Guard(service, static target => target.Tick());
        }
    }

    /// <summary>Starts the services of a new scene and returns its root.</summary>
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
            foreach (var service in services.OfType<IInitializable>()) Guard(service, static target => target.Initialize());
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
