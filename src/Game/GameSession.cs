namespace Quenvell.Game;

/// <summary>The whole game on a host, with a window or without: builds every feature, runs it, and ends it in order.</summary>
public sealed class GameSession : IDisposable
{
    private readonly IHost _host;
    private readonly GameTime _time;
    private readonly SaveManager _saveManager;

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
        // After the managers, who may have something to save at a pause.
        _saveManager = Application.Get<SaveManager>();
        _host.Paused += OnPaused;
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
        Application.Dispose();
    }

    // Nobody knows whether the game comes back from a pause.
    private void OnPaused() => Application.Run(() => _saveManager.SaveNow());
}
