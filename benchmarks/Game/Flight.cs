namespace Corvamere.Benchmarks;

/// <summary>Flies in circles and reports how long ticks and pictures take. The first minute in each place isn't measured, since the runtime compiles then.</summary>
/// <param name="usualLimit">Milliseconds that only one tick in a thousand may exceed.</param>
/// <param name="mostBytes">With 500 bytes of garbage in a tick, a collection of about a millisecond is due every half minute.</param>
internal sealed class Flight(OpenedGame game, Report report, double usualLimit = 2, double mostBytes = 500)
{
    private const int Minute = 60 * GameTime.TicksPerSecond;

    /// <summary>Pause after each second of the first minute. The runtime compiles in the background and needs this time.</summary>
    private const int MillisecondsOfRest = 100;

    private readonly Sweeper _sweeper = new();

    public void Fly(string place, int minutes)
    {
        using var rest = new ManualResetEvent(false);
        var world = game.Application.Get<ECSManagerSystem>();
        var (times, pictures) = (new List<double>(minutes * Minute), new List<double>(minutes * Minute));
        var (bytes, busy) = (0L, 0);
        for (var tick = -Minute; tick < minutes * Minute; tick++)
        {
            if (tick < 0 && tick % GameTime.TicksPerSecond == 0) rest.WaitOne(MillisecondsOfRest);
            game.Host.Give(new InputEvent(InputEventKind.Stick, Amount: new Vector2(MathF.Sin(tick / 60f), MathF.Cos(tick / 60f))));
            var ended = 0d;
            game.Host.Step(() =>
            {
                var start = ThreadTime.Milliseconds;
                var allocated = GC.GetAllocatedBytesForCurrentThread();
                game.TickAlone();
                _sweeper.SweepIfDue();
                ended = ThreadTime.Milliseconds;
                if (tick < 0) return;
                bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
                times.Add(ended - start);
                if (!world.IsIdle) busy++;
            });
            if (tick >= 0) pictures.Add(ThreadTime.Milliseconds - ended);
        }

        times.Sort();
        pictures.Sort();
        report.Add($"median tick in the {place}", times[times.Count / 2], "ms", 1);
        report.Add("  all but one in a thousand", times[^(times.Count / 1000)], "ms", usualLimit);
        report.Add("  longest", times[^1], "ms", 8);
        report.Add("  garbage in a tick, on the average", (double)bytes / times.Count, "bytes", mostBytes);
        report.Add("  ticks after which the world still has steps to run", 100d * busy / times.Count, "%", 50);
        report.Add("  median time to gather a picture", pictures[pictures.Count / 2], "ms", 4);
    }
}
