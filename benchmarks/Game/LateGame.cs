namespace Corvamere.Benchmarks;

/// <summary>
/// Do ticks stay short for a player who has built for three weeks? The first minute in each place isn't measured, since the runtime compiles then.
/// </summary>
public sealed class LateGame : IBenchmark
{
    private const int Minute = 60 * GameTime.TicksPerSecond;

    /// <summary>Pause after each second of the first minute. The runtime compiles in the background and needs this time.</summary>
    private const int MillisecondsOfRest = 100;

    /// <summary>With this limit, a garbage collection of about a millisecond is due every half minute.</summary>
    private const double MostBytes = 500;

    public void Run(Report report)
    {
        using var game = new OpenedGame();
        var sweeper = new Sweeper();
        game.BuildLayer();
        Fly("plasma", minutes: 5);

        game.Application.Run(() => game.Application.Get<CameraModel>().InvokeScrollZoomPerformed(-100));
        Fly("plasma from afar", minutes: 1);
        game.Application.Run(() => game.Application.Get<CameraModel>().InvokeScrollZoomPerformed(100));

        game.BuildSpace();
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Space));
        Fly("sector", minutes: 1);

        game.Application.Run(() => game.Application.Get<CameraModel>().InvokeScrollZoomPerformed(-100));
        Fly("sector from afar", minutes: 1);
        game.Application.Run(() => game.Application.Get<CameraModel>().InvokeScrollZoomPerformed(100));

        game.EnterSystem();
        Fly("solar system", minutes: 1);

        void Fly(string place, int minutes)
        {
            using var rest = new ManualResetEvent(false);
            var times = new List<double>(minutes * Minute);
            var bytes = 0L;
            for (var tick = -Minute; tick < minutes * Minute; tick++)
            {
                if (tick < 0 && tick % GameTime.TicksPerSecond == 0) rest.WaitOne(MillisecondsOfRest);
                game.Host.Give(new InputEvent(InputEventKind.Stick, Amount: new Vector2(MathF.Sin(tick / 60f), MathF.Cos(tick / 60f))));
                game.Host.Step(() =>
                {
                    var start = ThreadTime.Milliseconds;
                    var allocated = GC.GetAllocatedBytesForCurrentThread();
                    game.TickAlone();
                    sweeper.SweepIfDue();
                    if (tick < 0) return;
                    bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
                    times.Add(ThreadTime.Milliseconds - start);
                });
            }

            times.Sort();
            report.Add($"median tick in the {place}", times[times.Count / 2], "ms", 1);
            report.Add("  all but one in a thousand", times[^(times.Count / 1000)], "ms", 2);
            report.Add("  longest", times[^1], "ms", 8);
            report.Add("  garbage in a tick, on the average", (double)bytes / times.Count, "bytes", MostBytes);
        }
    }
}
