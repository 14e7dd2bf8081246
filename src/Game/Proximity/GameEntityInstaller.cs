namespace Quenvell.Game;

public sealed class GameEntityInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<GameEntityProximityDetectionSignal>();
    }
}
