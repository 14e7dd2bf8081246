namespace Quenvell.Game;

public sealed class ResourcesInstaller : IDeclareSignalsInstaller
{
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
