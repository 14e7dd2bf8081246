namespace Corvamere.Benchmarks;

/// <summary>What part of a tick do drifting bodies take, and does a steady tick allocate?</summary>
public sealed class DriftingBodiesBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        foreach (var (count, budget) in new[] { (2_000, 0.003), (10_000, 1 / 60.0) })
        {
            var field = new DriftingField(count);
            for (var i = 0; i < 900; i++) field.Tick();
            report.Add($"{count} bodies, part of {budget * 1000:0.#} ms", Measure.Medians(300, field.Tick)[0] / budget * 100, "%");
            report.Add($"{count} bodies, allocated in the median tick", Measure.Allocations(200, field.Tick), "bytes");
        }
    }
}
