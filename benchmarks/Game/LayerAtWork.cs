/*
 * Measures the same two actions, a bare tick and the gathering of its picture, before and after
 * the layer is given work. The differences between both measurements are the cost of gravitons and
 * strings. In each result, index 0 is the tick and index 1 the gathering.
 */
namespace Corvamere.Benchmarks;

/// <summary>What does a tick cost with ten gravitons, their fields and four loaded strings among two thousand particles?</summary>
public sealed class LayerAtWork : IBenchmark
{
    private const double Budget = 0.001;

    public void Run(Report report)
    {
        using var game = new OpenedGame(tiles: 4);
        game.Tick(300);
        var before = Measure.Medians(240, game.TickAlone, Gather);
        // ToArray fixes the ten fields nearest to the origin before anything is placed, so the
        // belts go to the first four of those that get gravitons.
        var fields = game.Application.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).OrderBy(static field => field.WorldPosition.Length())
            .Take(10).ToArray();
        var automation = game.Application.Get<FieldAutomation>();
        foreach (var field in fields) game.Application.Run(() => automation.Place(StructureTypeEnum.Graviton, field));
        foreach (var field in fields.Take(4)) game.Application.Run(() => automation.Place(StructureTypeEnum.ConveyorBelt, field));
        foreach (var belt in game.Application.Get<ConveyorBeltManager>().ConveyorBeltDataList)
        {
            game.Fire(new ConveyorBeltOperationSignal
            {
                ConveyorOwnerUID = belt.ParentUID,
                OperationType = ConveyorOperationTypeEnum.PushResources,
                OperationTimestamp = game.Host.Clock.GetUtcNow().UtcDateTime,
                Particles = [.. Enumerable.Repeat(ParticleTypeEnum.QuarkRed, 120)],
            });
        }

        // Lets the new structures work for 120 ticks, so that the second measurement doesn't begin
        // at their placement.
        game.Tick(120);
        var seconds = Measure.Medians(240, game.TickAlone, Gather);
        // A median of 0.0005 s against the budget of 0.001 s gives 50 %.
        report.Add($"{game.Particles.Count} particles, part of {Budget * 1000:0.#} ms", seconds[0] / Budget * 100, "%", 100);
        report.Add("of it gravitons and strings", (seconds[0] - before[0]) * 1e6, "µs");
        report.Add("gathering its picture", seconds[1] * 1e6, "µs");
        report.Add("of it gravitons and strings", (seconds[1] - before[1]) * 1e6, "µs");
        report.Add("allocated in the median tick", Measure.Allocations(100, game.TickAlone), "bytes", 0);

        void Gather() => game.Host.Stage.Gather(0.5f);
    }
}
