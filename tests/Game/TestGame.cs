namespace Quenvell.Tests;

/// <summary>
/// The whole game without a window, with saves of its own and a clock that moves with the ticks. Installers given on top
/// replace what the game binds.
/// </summary>
public sealed class TestGame : IDisposable
{
    private readonly HeadlessHost _host;
    private readonly GameOptions _options;
    private GameSession _session;

    public TestGame(params object[] installers)
    {
        _host = new HeadlessHost(Log);
        _options = new GameOptions { Installers = installers, ContentAssemblies = [typeof(TestGame).Assembly] };
        _session = new GameSession(_host, Log, _options);
    }

    public RecordedLog Log { get; } = new();

    public HeadlessHost Host => _host;

    public T Get<T>() where T : notnull => _session.Application.Get<T>();

    /// <summary>Runs game code as it runs in a tick.</summary>
    public void Run(Action action) => _session.Application.Run(action);

    public void Fire<T>(T signal) => Run(() => Get<SignalBus>().Fire(signal));

    /// <summary>Keeps every signal of the type from now on.</summary>
    public List<T> Listen<T>()
    {
        var heard = new List<T>();
        Get<SignalBus>().Subscribe<T>(heard.Add);
        return heard;
    }

    public void Tick(int ticks = 1)
    {
        for (var i = 0; i < ticks; i++) _host.Step(_session.Tick);
    }

    public void Play(double seconds) => Tick((int)Math.Ceiling(seconds * GameTime.TicksPerSecond));

    /// <summary>Plays until the condition holds, and fails when it does not within the seconds.</summary>
    public void PlayUntil(Func<bool> condition, double seconds = 30)
    {
        for (var i = 0; i < seconds * GameTime.TicksPerSecond && !condition(); i++) Tick();
        Assert.True(condition(), $"Nothing came of it in {seconds} seconds of play.");
    }

    /// <summary>Time goes by on the wall clock alone, as while the machine sleeps.</summary>
    public void LetPass(TimeSpan time)
    {
        _host.Clock.Advance(time);
        Tick(3);
    }

    /// <summary>Closes the game and starts it again with what it has saved.</summary>
    public void Restart(TimeSpan away = default, Action? meanwhile = null)
    {
        _session.Dispose();
        meanwhile?.Invoke();
        _host.Clock.Advance(away);
        _session = new GameSession(_host, Log, _options);
    }

    public void Dispose()
    {
        _session.Dispose();
        _host.Dispose();
    }
}
