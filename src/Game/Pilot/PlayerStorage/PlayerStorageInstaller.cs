namespace Quenvell.Game;

public sealed class PlayerStorageInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<PlayerStorageMediator>();
        bind.SingleWithInterfaces<PlayerStorageGate>();
        bind.SingleWithInterfaces<PlayerStorageManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PlayerStorageCollectSignal>(optional: true);
        signals.Declare<PlayerStorageUnloadSignal>();
        signals.Declare<PlayerStorageBlockSignal>();
    }
}
