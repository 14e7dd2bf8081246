namespace Quenvell.Game;

public sealed class MachineInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<MachineServices>();
        bind.Single<Machines>();
        bind.Single<MachineLessons>();
        bind.Single<MachinePlaces>();
        bind.Single<ProductPurpose>();
        bind.Single<WayToPlace>();
        bind.MissionPlace<SiteSupplies>(MissionTypeEnum.ResourceType, static (errand, supplies) => supplies.FindProduction(errand));
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<MachineFinishedSignal>();
}
