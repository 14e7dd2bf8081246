using Microsoft.Extensions.Logging.Abstractions;
using Quenvell.Game;
using Quenvell.Game.ECS;

namespace Corvamere.Benchmarks;

/// <summary>What part of a tick does the whole game take when the plasma is full, and how long does its picture take to gather?</summary>
public sealed class ParticleFieldBenchmark : IBenchmark
{
    private const double Budget = 0.003;

    public void Run(Report report)
    {
        using var host = new HeadlessHost(NullLoggerFactory.Instance);
        using var game = new GameSession(host, NullLoggerFactory.Instance, new GameOptions());
        game.Application.Get<TilesSettings>().TilesFromCenterOfTileArea = 6;
        var particles = game.Application.Get<World>().Query<ParticleComponentData>();
        while (particles.IsEmpty) game.Tick();
        for (var i = 0; i < 300; i++) game.Tick();

        var seconds = Measure.Medians(300, game.Tick, () => host.Stage.Gather(0.5f));
        report.Add($"{particles.Count} particles, tick, part of {Budget * 1000:0.#} ms", seconds[0] / Budget * 100, "%", 100);
        report.Add($"{particles.Count} particles, gathering the picture", seconds[1] * 1000, "ms");
        report.Add($"{particles.Count} particles, allocated in the median tick", Measure.Allocations(200, game.Tick), "bytes", 0);
    }
}
