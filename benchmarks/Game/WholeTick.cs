/*
 * Flies the pilot in circles through a wide field of tiles and measures the whole tick, its
 * allocations and its picture. Afterwards it runs the game's parts one by one, outside the normal
 * tick, to rank them by cost. Those single costs come from separate measurements, so they needn't
 * add up to the whole.
 */
namespace Corvamere.Benchmarks;

/// <summary>What does a tick of the whole game cost while the player flies through the plasma with the HUD open, and which parts cost most?</summary>
public sealed class WholeTick : IBenchmark
{
    private const double Budget = 0.003;
    private const int LargestParts = 8;

    public void Run(Report report)
    {
        using var game = new OpenedGame(tiles: 6);
        var ticks = 0;
        for (var i = 0; i < 600; i++) Fly();
        var start = new PlayView(game.Application).Pilot!.Value;
        // The warm-up flies too, so the distance reported next covers more than 600 ticks. It is a
        // straight line between two points, not the length of the path.
        var seconds = Measure.Medians(600, Fly, () => game.Host.Stage.Gather(0.5f));
        report.Add("flown meanwhile", Vector3.Distance(start, new PlayView(game.Application).Pilot!.Value), "units");
        report.Add($"{game.Particles.Count} particles, part of {Budget * 1000:0.#} ms", seconds[0] / Budget * 100, "%", 100);
        report.Add("allocated in the median tick", Measure.Allocations(200, Fly), "bytes", 0);
        report.Add("gathering its picture", seconds[1] * 1000, "ms");
        game.Application.Run(() =>
        {
            // Sorting needs all costs, so every part is measured before the first line is added.
            foreach (var (name, cost) in Parts(game.Application).OrderByDescending(static part => part.Seconds).Take(LargestParts))
                report.Add($"  {name}", cost * 1e6, "µs");
        });

        // Wide circles keep the pilot where the particles are.
        void Fly()
        {
            // One circle of the stick takes 2π × 120, about 754 ticks.
            var (sin, cos) = MathF.SinCos(ticks++ / 120f);
            game.Host.Give(new InputEvent(InputEventKind.Stick, Amount: new Vector2(sin, cos)));
            game.Tick();
        }
    }

    /// <summary>
    /// WorldSystems is left out because it runs the world systems, which are listed by themselves.
    /// </summary>
    private static IEnumerable<(string Name, double Seconds)> Parts(Application game) =>
    [
        .. Parts<ITickable>(game, static part => part.Tick()),
        .. Parts<ITickStep>(game, static part => part.Run()).Where(static part => part.Name != nameof(WorldSystems)),
        .. Parts<IWorldSystem>(game, static part => part.Update()).Where(static part => part.Name != nameof(FixedStep)),
    ];

    private static IEnumerable<(string Name, double Seconds)> Parts<T>(Application game, Action<T> run) where T : notnull =>
        game.Get<IEnumerable<T>>().Select(part => (part.GetType().Name, Measure.Medians(200, () => run(part))[0]));
}
