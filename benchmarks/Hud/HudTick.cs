/*
 * Runs two sessions with the same options, of which only one loads the UI scene, and takes the
 * difference of their median ticks as the cost of the HUD. Each session has its own host, so
 * neither adds work to the other's step.
 */
using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Benchmarks;

/// <summary>What do the HUD and the closed windows cost while nothing happens?</summary>
public sealed class HudTick : IBenchmark
{
    public void Run(Report report)
    {
        using var bareHost = new HeadlessHost(NullLoggerFactory.Instance);
        using var host = new HeadlessHost(NullLoggerFactory.Instance);
        using var bare = Start(bareHost);
        using var game = Start(host);
        var scenes = game.Application.Get<Scenes>();
        game.Application.Run(() => game.Application.Get<Waits>().Start(() => scenes.Load(nameof(SceneTypeEnum.UI))));
        // Creates the delegates once, since converting the method at each step would allocate and
        // spoil the count of bytes.
        Action bareTick = bare.Tick, tick = game.Tick;
        while (!scenes.IsLoaded(nameof(SceneTypeEnum.UI))) Tick();
        var seconds = Measure.Medians(2000, () => bareHost.Step(bareTick), Tick);
        report.Add("a tick with its picture", (seconds[1] - seconds[0]) * 1000, "ms", 0.5);
        report.Add("allocated by it", Measure.Allocations(200, Tick), "bytes", 0);

        void Tick() => host.Step(tick);
    }

    private static GameSession Start(HeadlessHost host) =>
        new(host, NullLoggerFactory.Instance, new GameOptions { StartsWithTitle = false, Beginning = NewGameSO.PastLessons });
}
