namespace Quenvell.Game;

/// <summary>The whole game on a host, with a window or without: builds every feature, runs it, and ends it in order.</summary>
public sealed class GameSession : IDisposable
{
    private readonly IHost _host;
    private readonly GameTime _time;
    private readonly SaveManager _saveManager;
    private readonly SignalBus _signalBus;
    private bool _isAway;

    public GameSession(IHost host, ILoggerFactory logging, GameOptions options)
    {
        _host = host;
        Application = new Application(new ApplicationOptions
        {
            ContentFolder = options.ContentFolder,
            ContentAssemblies = [typeof(GameSession).Assembly, .. options.ContentAssemblies],
            Installers = [new HostInstaller(host, options), .. Features.All, .. options.Installers],
            Clock = host.Clock,
            Audio = host.Audio,
            Logging = logging,
        });
        if (options.Debug) Application.Get<ContentFiles>().Watch();
        _time = Application.Get<GameTime>();
        Application.Start();
        (_saveManager, _signalBus) = (Application.Get<SaveManager>(), Application.Get<SignalBus>());
        _host.Paused += OnPaused;
        _host.Resumed += OnResumed;
    }

    public Application Application { get; }

    /// <summary>Plays until the host is closed.</summary>
    public void Run()
    {
        try
        {
            _host.Run(Tick);
        }
        catch
        {
            _saveManager.SaveNow();
            throw;
        }
    }

    public void Tick()
    {
        Application.Tick();
        _host.Stage.Time = _time.Elapsed;
    }

    public void Dispose()
    {
        _host.Paused -= OnPaused;
        _host.Resumed -= OnResumed;
        if (!_isAway) OnPaused(_host.Clock.GetUtcNow());
        Application.Dispose();
    }

    // Nobody knows whether the game comes back, so what the features save now is written at once.
    private void OnPaused(DateTimeOffset since) => Application.Run(() =>
    {
        _isAway = true;
        _signalBus.Fire(new GamePauseSignal { Since = since });
        _saveManager.SaveNow();
    });

    private void OnResumed() => Application.Run(() =>
    {
        _isAway = false;
        _signalBus.Fire<GameResumeSignal>();
    });
}
