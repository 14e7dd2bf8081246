namespace Quenvell.Game;

public sealed class MachineInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<MachineServices>();
        bind.Single<Machines>();
        bind.Single<MachineLessons>();
        bind.Single<MachinePlaces>();
        bind.SingleWithInterfaces<WayToMachine>();
        bind.MissionPlace<MachinePlaces>(MissionTypeEnum.ResourceType, static (errand, machines) => machines.FindSource(errand.Resource));
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<MachineFinishedSignal>();
}
