namespace Corvamere.Benchmarks;

/// <summary>What does a tick cost somebody who has built for three weeks, wherever he flies?</summary>
public sealed class LateGame : IBenchmark
{
    private const int Ticks = 1200;

    public void Run(Report report)
    {
        using var game = new OpenedGame();
        game.BuildLayer();
        Fly("plasma");

        game.BuildSpace();
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Space));
        Fly("sector");

        game.EnterSystem();
        Fly("solar system");

        void Fly(string place)
        {
            game.Tick(600);
            var (times, bytes) = (new List<double>(), new List<double>());
            for (var i = 0; i < Ticks; i++)
            {
                game.Host.Give(new InputEvent(InputEventKind.Stick, Amount: new Vector2(MathF.Sin(i / 60f), MathF.Cos(i / 60f))));
                game.Host.Step(() =>
                {
                    var (start, allocated) = (ThreadTime.Milliseconds, GC.GetAllocatedBytesForCurrentThread());
                    game.TickAlone();
                    bytes.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
                    times.Add(ThreadTime.Milliseconds - start);
                });
            }

            times.Sort();
            bytes.Sort();
            report.Add($"median tick in the {place}", times[Ticks / 2], "ms", 1);
            report.Add("  longest", times[^1], "ms");
            report.Add("  allocated in the median tick", bytes[Ticks / 2], "bytes", 0);
            report.Add("  allocated on the average", bytes.Average(), "bytes");
        }
    }
}
