namespace Quenvell.Game;

/// <summary>The whole game on a host, with a window or without: builds every feature, runs it, and ends it in order.</summary>
public sealed class GameSession : IDisposable
{
    private readonly IHost _host;
    private readonly GameTime _time;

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
        _time = Application.Get<GameTime>();
        Application.Start();
    }

    public Application Application { get; }

    /// <summary>Plays until the host is closed.</summary>
    public void Run() => _host.Run(Tick);

    public void Tick()
    {
        Application.Tick();
        _host.Stage.Time = _time.Elapsed;
    }

    public void Dispose() => Application.Dispose();
}
