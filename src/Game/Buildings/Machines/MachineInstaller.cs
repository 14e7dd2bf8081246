namespace Quenvell.Game;

public sealed class MachineInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<MachineServices>();
        bind.Single<Machines>();
        bind.Single<MachineLessons>();
        bind.Single<ProductPurpose>();
        bind.Single<WayToPlace>();
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<MachineFinishedSignal>();
}
