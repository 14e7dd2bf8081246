using Microsoft.Extensions.Logging.Abstractions;
using Quenvell.Data;
using Quenvell.Game;

namespace Corvamere.Benchmarks;

/// <summary>What do the HUD and the closed windows cost while the player only looks?</summary>
public sealed class HudTick : IBenchmark
{
    public void Run(Report report)
    {
        using var host = new HeadlessHost(NullLoggerFactory.Instance);
        using var game = new GameSession(host, NullLoggerFactory.Instance, new GameOptions { StartsWithTitle = false, Beginning = NewGameSO.PastLessons });
        var scenes = game.Application.Get<Scenes>();
        Action tick = game.Tick;
        void Tick() => host.Step(tick);
        var without = Measure.Medians(2000, Tick)[0];
        game.Application.Run(() => game.Application.Get<Waits>().Start(() => scenes.Load(nameof(SceneTypeEnum.UI))));
        while (!scenes.IsLoaded(nameof(SceneTypeEnum.UI))) Tick();
        var with = Measure.Medians(2000, Tick)[0];
        report.Add("a tick with its picture", (with - without) * 1000, "ms", 0.5);
        report.Add("allocated by it", Measure.Allocations(200, Tick), "bytes", 0);
    }
}
