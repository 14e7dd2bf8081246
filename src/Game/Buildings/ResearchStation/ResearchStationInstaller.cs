namespace Quenvell.Game;

public sealed class ResearchStationInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ResearchStationProductionCompletedSignal>();
    }
}
