namespace Quenvell.Game;

/// <summary>Leaves the player in peace after the ending: for a while, nothing is offered to them, and no reward asks to be claimed.</summary>
public sealed class EndingQuiet(SignalBus signalBus, GameTime time, Lifetime lifetime) : IInitializable
{
    private const double Seconds = 60;

    private double _end = double.NegativeInfinity;

    public bool IsOn => time.Elapsed < _end;

    public void Initialize() => signalBus.Subscribe<GameStatementSignal>(OnStatement, lifetime);

    private void OnStatement(GameStatementSignal signal)
    {
        if (!signal.State) _end = time.Elapsed + Seconds;
    }
}
