using Autofac;

namespace Corvamere.Engine;

/// <summary>A whole game without its window: the container, its services, and the tick.</summary>
public sealed class Application : IDisposable
{
    private readonly IContainer _container;
    private readonly GameTime _time;
    private readonly Waits _waits;
    private readonly Scenes _scenes;
    private readonly ContentFiles _files;
    private readonly ITickable[] _tickables;
    private readonly ITickStep[][] _steps;
    private readonly ILogger<Application> _logger;

    /// <summary>Builds every service. <see cref="Start"/> starts them.</summary>
    public Application(ApplicationOptions options)
    {
        _container = Build(options, out var bind);
        _logger = Get<ILogger<Application>>();
        _time = Get<GameTime>();
        _waits = Get<Waits>();
        _scenes = Get<Scenes>();
        _files = Get<ContentFiles>();
        using (_waits.Enter())
        {
            var signals = Get<SignalBus>();
            signals.Places = bind.Places;
            foreach (var installer in options.Installers.OfType<IDeclareSignalsInstaller>()) installer.DeclareSignals(signals);
            foreach (var type in bind.BuiltAtStart) _container.Resolve(type);
            _tickables = [.. Get<IEnumerable<ITickable>>()];
        }

        var steps = Get<IEnumerable<ITickStep>>().ToLookup(step => step.Stage);
        _steps = [.. Enum.GetValues<TickStage>().Select(stage => steps[stage].ToArray())];
    }

    public T Get<T>() where T : notnull => _container.Resolve<T>();

    /// <summary>Starts every service, in the order of the installers.</summary>
    public void Start() => Run(() =>
    {
        foreach (var service in Get<IEnumerable<IInitializable>>()) Guard(service, "start", static target => target.Initialize());
        Get<SignalBus>().Places = null;
    });

    /// <summary>Runs game code from outside a tick, for example for a test or a host.</summary>
    public void Run(Action action)
    {
        using (_waits.Enter()) action();
    }

    /// <summary>Moves everything on by one tick, a sixtieth of a second.</summary>
    public void Tick()
    {
        using (_waits.Enter())
        {
            _time.Advance();
            Guard(_files, "report of changes", static files => files.ReportChanges());
            Steps(TickStage.Input);
            TickManagers();
            _scenes.TickServices();
            Steps(TickStage.Managers);
            _scenes.Update();
            Steps(TickStage.Scenes);
            _waits.Tick();
            Steps(TickStage.Waits);
            Steps(TickStage.Tweens);
            Steps(TickStage.World);
            _scenes.LateUpdate();
            Steps(TickStage.LateScenes);
            _waits.EndTick();
            Steps(TickStage.Saving);
            _scenes.Sweep();
            Steps(TickStage.End);
        }
    }

    /// <summary>Ends the scenes, then the services. The service that was built last ends first.</summary>
    public void Dispose()
    {
        using (_waits.Enter())
        {
            _scenes.UnloadAll();
            _container.Dispose();
        }

        _files.Dispose();
    }

    private static IContainer Build(ApplicationOptions options, out Bindings bind)
    {
        var builder = new ContainerBuilder();
        builder.RegisterGeneric(typeof(Logger<>)).As(typeof(ILogger<>)).SingleInstance();
        builder.Register(static _ => new Lifetime()).OnRelease(static lifetime => lifetime.End());
        var files = new ContentFiles(options.ContentFolder);
        bind = new Bindings(builder, options.Logging.CreateLogger<Application>(), new Configurations(files));
        new EngineInstaller(options, files).Binds(bind);
        foreach (var installer in options.Installers.OfType<IBindsInstaller>())
        {
            bind.Place++;
            installer.Binds(bind);
        }

        return builder.Build();
    }

    private void TickManagers()
    {
        foreach (var tickable in _tickables) Guard(tickable, "tick", static target => target.Tick());
    }

    private void Steps(TickStage stage)
    {
        foreach (var step in _steps[(int)stage]) Guard(step, "tick", static target => target.Run());
    }

    private void Guard<T>(T target, string what, Action<T> call) where T : notnull
    {
        try
        {
            call(target);
        }
        catch (Exception exception)
        {
            _logger.LogError(exception, "{Service} failed in its {Call}.", target.GetType().Name, what);
        }
    }
}
