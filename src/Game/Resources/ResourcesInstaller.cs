namespace Quenvell.Game;

public sealed class ResourcesInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind) => bind.Single<ResourcesMediator>();

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ResourceSignal>();
        signals.Declare<ResourcesSignal>();
        signals.Declare<BonusResourceSignal>();
        signals.Declare<BonusResourcesSignal>();
        signals.Declare<UpdateResourceViewsSignal>(optional: true);
        signals.Declare<ResourceDetailsWindowSignal>();
    }
}
