namespace Quenvell.Game;

public sealed class PlayerStorageInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PlayerStorageCollectSignal>(optional: true);
        signals.Declare<PlayerStorageUnloadSignal>();
        signals.Declare<PlayerStorageBlockSignal>();
        signals.Declare<InitializeStorageContainerSignal>();
    }
}
