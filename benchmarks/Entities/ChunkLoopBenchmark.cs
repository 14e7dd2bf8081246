/*
 * Moves a million places in plain arrays and in a world, and reports the second time as a multiple
 * of the first. Both loops go through Move, so the difference comes from how the world stores its
 * components and hands out spans.
 */
using System.Runtime.CompilerServices;

namespace Corvamere.Benchmarks;

/// <summary>How much slower is a loop over the entities of a world than the same loop over arrays?</summary>
public sealed class ChunkLoopBenchmark : IBenchmark
{
    private const int Count = 1_000_000;

    private record struct Place(Vector3 Value);

    private record struct Drift(Vector3 Value);

    public void Run(Report report)
    {
        var (places, drifts) = (new Place[Count], new Drift[Count]);
        var world = new World();
        for (var i = 0; i < Count; i++)
        {
            drifts[i] = new Drift(new Vector3(i, 1, 2));
            world.Create(places[i], drifts[i]);
        }

        var query = world.Query<Place, Drift>();
        var times = Measure.Medians(200, () => Move(places, drifts, 0.1f), () =>
        {
            foreach (var archetype in query) Move(archetype.Span<Place>(), archetype.Span<Drift>(), 0.1f);
        });

        report.Add("plain arrays, each entity", times[0] / Count * 1e9, "ns");
        report.Add("the world, against them", times[1] / times[0], "times", 1.1);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Move(Span<Place> places, Span<Drift> drifts, float seconds)
    {
        // Slicing to the same length lets the JIT drop the bounds check on drifts in the loop, and
        // throws if drifts is shorter.
        drifts = drifts[..places.Length];
        for (var i = 0; i < places.Length; i++) places[i].Value += drifts[i].Value * seconds;
    }
}
