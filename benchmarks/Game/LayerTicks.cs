namespace Corvamere.Benchmarks;

/// <summary>
/// Does the picture freeze when the player travels to another layer or reaches new tiles? Only the published program gives valid results, since compiling
/// during the run takes five times as long as everything else.
/// </summary>
public sealed class LayerTicks : IBenchmark
{
    private const double Longest = 8;

    public void Run(Report report)
    {
        using var game = new OpenedGame();
        var sweeper = new Sweeper();
        Play(300);

        report.Add("longest tick of the first journey", Travel(LayerTypeEnum.Atom), "ms", Longest);
        report.Add("longest tick of the way back", Travel(LayerTypeEnum.QGP), "ms", Longest);
        report.Add("longest tick of ten seconds over new tiles", Play(600, Vector2.UnitY), "ms", Longest);

        double Travel(LayerTypeEnum layer)
        {
            game.Fire(new WormholeSignal { LayerToSwitch = layer });
            return Play(180);
        }

        double Play(int ticks, Vector2 stick = default)
        {
            var longest = 0d;
            for (var i = 0; i < ticks; i++)
            {
                game.Host.Give(new InputEvent(InputEventKind.Stick, Amount: stick));
                game.Host.Step(() =>
                {
                    var start = ThreadTime.Milliseconds;
                    game.TickAlone();
                    sweeper.SweepIfDue();
                    longest = Math.Max(longest, ThreadTime.Milliseconds - start);
                });
            }

            return longest;
        }
    }
}
