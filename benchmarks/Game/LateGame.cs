/*
 * Measures one game at successive stages of building, in which each stage adds to what the earlier
 * ones left. The order of calls therefore matters, because the sector flights still carry the
 * plasma's buildings and gravitons. One Flight object runs through the stages and holds the
 * report.
 */
namespace Corvamere.Benchmarks;

/// <summary>Do ticks stay short for a player who has built for three weeks?</summary>
public sealed class LateGame : IBenchmark
{
    private const int FieldsInLayer = 24;

    public void Run(Report report)
    {
        using var game = new OpenedGame();
        var flight = new Flight(game, report);
        game.BuildBuildings();
        game.BuildGravitons(FieldsInLayer);
        flight.Fly("plasma", minutes: 5);

        // Scrolls out for one flight only; the equal and opposite scroll follows it.
        game.Application.Run(() => game.Application.Get<CameraModel>().InvokeScrollZoomPerformed(-100));
        flight.Fly("plasma from afar", minutes: 1);
        game.Application.Run(() => game.Application.Get<CameraModel>().InvokeScrollZoomPerformed(100));

        game.BuildSpace();
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Space));
        flight.Fly("sector", minutes: 1);

        game.Application.Run(() => game.Application.Get<CameraModel>().InvokeScrollZoomPerformed(-100));
        flight.Fly("sector from afar", minutes: 1);
        game.Application.Run(() => game.Application.Get<CameraModel>().InvokeScrollZoomPerformed(100));

        game.EnterSystem();
        flight.Fly("solar system", minutes: 1);
    }
}
