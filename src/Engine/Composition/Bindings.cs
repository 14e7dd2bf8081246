using Autofac;

namespace Corvamere.Engine;

/// <summary>What an installer uses to say what the container builds. What is bound first is built and ticked first.</summary>
/// <param name="ahead">Reads settings while the rest is still being bound. If null, settings are read when they are first needed.</param>
public sealed class Bindings(ContainerBuilder builder, ILogger logger, Configurations? ahead = null)
{
    private readonly List<Type> _builtAtStart = [];

    /// <summary>For each service, the index of the installer that bound it.</summary>
    internal Dictionary<Type, int> Places { get; } = [];

    internal int Place { get; set; }

    /// <summary>Services that are built as soon as the container exists.</summary>
    internal IReadOnlyList<Type> BuiltAtStart => _builtAtStart;

    /// <summary>
    /// One instance for the class and its interfaces. If it has interfaces, it is built at the start, and the container calls them, such as
    /// <see cref="ITickable"/>. Otherwise it is built when it is first needed.
    /// </summary>
    public void Single<T>() where T : class
    {
        var service = builder.Register(Construction<T>.Run).AsSelf().SingleInstance().OnRelease(End);
        Places[typeof(T)] = Place;
        if (!Array.Exists(typeof(T).GetInterfaces(), static type => type.Namespace != nameof(System))) return; // IDisposable doesn't count.
        service.AsImplementedInterfaces();
        _builtAtStart.Add(typeof(T));
    }

    /// <summary>One instance, available only as another type, such as a local stand-in for an online service.</summary>
    public void SingleAs<T, TService>() where T : class, TService where TService : notnull =>
        builder.Register(Construction<T>.Run).As<TService>().SingleInstance().OnRelease(End);

    /// <summary>An existing object. The container doesn't dispose it.</summary>
    public void Given<T>(T instance) where T : class => builder.RegisterInstance(instance).As<T>().AsSelf().AsImplementedInterfaces().ExternallyOwned();

    /// <summary>One object that uses a service. It gets the service when it first needs it, so the two may depend on each other.</summary>
    public void Given<T, TService>(Func<Lazy<TService>, T> make) where T : class where TService : class =>
        builder.Register(context => make(context.Resolve<Lazy<TService>>())).As<T>().SingleInstance();

    /// <summary>Settings from a configuration file. If the file has a mistake, the first service that needs the settings gets the exception.</summary>
    public void Settings<T>(string key) where T : class
    {
        var reading = ahead is null ? null : Task.Run(() => ahead.Read<T>(key));
        builder.Register(context => reading?.GetAwaiter().GetResult() ?? context.Resolve<Configurations>().Read<T>(key)).AsSelf().SingleInstance();
    }

    /// <summary>A table from a configuration file. Features add rows, which they bind as <typeparamref name="TRow"/>.</summary>
    public void Settings<T, TRow>(string key, Action<T, TRow> add) where T : class where TRow : class => builder.Register(context =>
    {
        var table = context.Resolve<Configurations>().Read<T>(key);
        foreach (var row in context.Resolve<IEnumerable<TRow>>()) add(table, row);
        return table;
    }).AsSelf().SingleInstance();

    /// <summary>
    /// Bindings for the container of one scene. Its single services start before the scene's objects, tick after the game's managers and end with the scene.
    /// </summary>
    public void ForScene(string scene, IBindsInstaller installer) => builder.RegisterInstance(new SceneInstaller(scene, installer));

    /// <summary>A service that fails here must not keep others from ending, especially those that save.</summary>
    private void End(object service)
    {
        try
        {
            (service as IDisposable)?.Dispose();
        }
        catch (Exception exception)
        {
            logger.LogError(exception, "{Service} failed at its end.", service.GetType().Name);
        }
    }
}

internal sealed record SceneInstaller(string Scene, IBindsInstaller Installer);
