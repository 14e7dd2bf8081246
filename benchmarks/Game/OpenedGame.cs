using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Benchmarks;

/// <summary>A game with its first layer and HUD, after the title, the intro and all lessons.</summary>
internal sealed class OpenedGame : IDisposable
{
    private readonly GameSession _session;
    private readonly Action _tick;

    /// <param name="tiles">Number of tiles on each side of the pilot's tile.</param>
    public OpenedGame(int tiles = 2)
    {
        var options = new GameOptions { StartsWithTitle = false, Beginning = NewGameSO.PastLessons };
        _session = new GameSession(Host, NullLoggerFactory.Instance, options);
        _tick = _session.Tick;
        Application.Get<TilesSettings>().TilesFromCenterOfTileArea = tiles;
        var (scenes, waits) = (Application.Get<Scenes>(), Application.Get<Waits>());
        Application.Run(() => waits.Start(async () =>
        {
            await scenes.Load(nameof(SceneTypeEnum.Game));
            await scenes.Load(nameof(SceneTypeEnum.UI));
            await Application.Get<SubSceneManager>().LoadSceneAsync();
        }));
        while (Particles.IsEmpty || new PlayView(Application).Pilot is null) Tick();
        Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
    }

    public HeadlessHost Host { get; } = new(NullLoggerFactory.Instance);

    public Application Application => _session.Application;

    public Query Particles => Application.Get<World>().Query<ParticleComponentData>();

    public void Fire<T>(T signal) => Application.Run(() => Application.Get<SignalBus>().Fire(signal));

    /// <summary>Runs a tick together with the work of the host.</summary>
    public void Tick() => Host.Step(_tick);

    public void TickAlone() => _session.Tick();

    public void Tick(int ticks)
    {
        for (var i = 0; i < ticks; i++) Tick();
    }

    public void Dispose()
    {
        _session.Dispose();
        Host.Dispose();
    }
}
