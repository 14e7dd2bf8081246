namespace Corvamere.Benchmarks;

/// <summary>
/// Do ticks and pictures stay short for a player who has gravitons and strings on hundreds of fields? All of them were built in the same second, so that their
/// cycles end together, which is the worst case.
/// </summary>
public sealed class FullLayers : IBenchmark
{
    private const int FieldsInLayer = 300;

    public void Run(Report report)
    {
        using var game = new OpenedGame();
        var flight = new Flight(game, report, usualLimit: 4, mostBytes: 2000);
        game.Application.Run(() => game.Application.Get<PlayableAreaManager>().SetStructureLevel(2));
        game.BuildGravitons(FieldsInLayer);
        game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        game.Tick(300);
        game.BuildGravitons(FieldsInLayer);
        flight.Fly("atoms", minutes: 2);

        game.Fire(GameECSViewSignal.For(LayerTypeEnum.QGP));
        flight.Fly("plasma", minutes: 2);
    }
}
