/*
 * Scatters entities over a square and measures two costs in turns: searching the grid around 21
 * places, and updating the proximity system. All random places come from one seeded generator, so
 * the order of creation decides where everything lies. The counter shared by Tick and Find gives
 * the searches a visible result.
 */
namespace Corvamere.Benchmarks;

/// <summary>How much of a tick does it take to find everything near the player and 20 gravitons among 10,000 entities?</summary>
public sealed class ProximityBenchmark : IBenchmark
{
    private const float Side = 350;

    public void Run(Report report)
    {
        var random = new Random(1);
        var (world, time) = (new World(), new GameTime());
        for (var i = 0; i < 10_000; i++) world.Create(Place(random), new ProximityCircle(0.5f, 2));
        for (var i = 0; i < 200; i++) world.Create(Place(random), new ProximityCircle(5, 4));
        world.Create(new Transform(Vector3.Zero), new ProximitySensor(4), new ProximityCircle(1, 1));
        var grid = new ProximityGrid(world, time);
        var system = new ProximitySystem(world);
        var gravitons = Enumerable.Range(0, 20).Select(_ => Place(random).Position).ToArray();
        var found = 0;

        void Tick()
        {
            time.Advance();
            // The searches pass 2, the value given to the 10,000 small circles; the 200 larger
            // ones have 4 and the sensor's has 1.
            Find(new Vector3(Side / 2, 0, Side / 2), 10);
            foreach (var graviton in gravitons) Find(graviton, 20);
        }

        void Find(Vector3 place, float radius)
        {
            foreach (var _ in grid.Near(place, radius, 2)) found++;
        }

        var times = Measure.Medians(500, Tick, system.Update);
        // A median of 0.3 ms is 10 % of the 3 ms, which just meets the limit.
        report.Add("finding neighbours, part of 3 ms", times[0] / 0.003 * 100, "%", 10);
        report.Add("updating positions, part of 3 ms", times[1] / 0.003 * 100, "%", 5);
        report.Add("allocated", Measure.Allocations(100, Tick) + Measure.Allocations(100, system.Update), "bytes", 0);
        // Earlier rounds have added to the counter, so it restarts for one last tick. An entity
        // near two places counts twice.
        found = 0;
        Tick();
        report.Add("found in each tick", found, "entities");
    }

    private static Transform Place(Random random) => new(new Vector3(random.NextSingle() * Side, 0, random.NextSingle() * Side));
}
