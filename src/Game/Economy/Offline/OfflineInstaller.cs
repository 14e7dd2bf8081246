namespace Quenvell.Game;

public sealed class OfflineInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<AFKSignal>();
        signals.Declare<ClaimOfflineResourcesSignal>();
        signals.Declare<OpenOfflineRewardsWindowSignal>();
    }
}
