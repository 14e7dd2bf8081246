using Autofac;

namespace Corvamere.Engine;

/// <summary>The words in which an installer says what the container builds. What is bound first is built and ticked first.</summary>
/// <param name="ahead">Reads settings while the rest is still being bound. Without it they are read when somebody asks.</param>
public sealed class Bindings(ContainerBuilder builder, ILogger logger, Configurations? ahead = null)
{
    private readonly List<Type> _builtAtStart = [];

    /// <summary>The place of the installer that bound a service, among all installers.</summary>
    internal Dictionary<Type, int> Places { get; } = [];

    internal int Place { get; set; }

    /// <summary>What is built as soon as the container is.</summary>
    internal IReadOnlyList<Type> BuiltAtStart => _builtAtStart;

    /// <summary>One instance for the class and all its interfaces, built at start; its life is called by the container's owner.</summary>
    public void SingleWithInterfaces<T>() where T : class
    {
        builder.Register(Construction<T>.Run).AsSelf().AsImplementedInterfaces().SingleInstance().OnRelease(End);
        Places[typeof(T)] = Place;
        _builtAtStart.Add(typeof(T));
    }

    /// <summary>One instance, handed out as its own class only.</summary>
    public void Single<T>() where T : class
    {
        builder.Register(Construction<T>.Run).AsSelf().SingleInstance().OnRelease(End);
        Places[typeof(T)] = Place;
    }

    /// <summary>One instance under another type, such as a local stand-in behind a service's interface.</summary>
    public void SingleAs<T, TService>() where T : class, TService where TService : notnull =>
        builder.Register(Construction<T>.Run).As<TService>().SingleInstance().OnRelease(End);

    /// <summary>An object that exists already and that the container does not dispose.</summary>
    public void Given<T>(T instance) where T : class => builder.RegisterInstance(instance).As<T>().AsSelf().AsImplementedInterfaces().ExternallyOwned();

    /// <summary>Settings from a configuration file. A fault in it is told to the first who asks for them.</summary>
    public void Settings<T>(string key) where T : class
    {
        var reading = ahead is null ? null : Task.Run(() => ahead.Read<T>(key));
        builder.Register(context => reading?.GetAwaiter().GetResult() ?? context.Resolve<Configurations>().Read<T>(key)).AsSelf().SingleInstance();
    }

    /// <summary>A table from a configuration file, to which features add what they bind as <typeparamref name="TRow"/>.</summary>
    public void Settings<T, TRow>(string key, Action<T, TRow> add) where T : class where TRow : class => builder.Register(context =>
    {
        var table = context.Resolve<Configurations>().Read<T>(key);
        foreach (var row in context.Resolve<IEnumerable<TRow>>()) add(table, row);
        return table;
    }).AsSelf().SingleInstance();

    /// <summary>
    /// More bindings for the container of one scene. What is single there starts before the scene's objects, ticks after
    /// the game's managers and ends with the scene.
    /// </summary>
    public void ForScene(string scene, IBindsInstaller installer) => builder.RegisterInstance(new SceneInstaller(scene, installer));

    /// <summary>One that fails must not keep the others from their end, least of all the saves.</summary>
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
