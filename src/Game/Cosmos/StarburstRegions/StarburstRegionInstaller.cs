namespace Quenvell.Game;

public sealed class StarburstRegionInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StarburstRegionsSO>("StarburstRegions/StarburstRegionsSO");
        bind.Single<StarburstRegionMediator>();
        bind.SingleWithInterfaces<StarburstRegionManager>();
        bind.SingleWithInterfaces<StarburstRegionOpenings>();
        bind.Single<StarburstClusterPainter>();
        bind.World("StarburstRegions/StarburstRegions.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateStarburstRegionSignal>();
        signals.Declare<StarburstRegionConfigurationCompleteSignal>();
        signals.Declare<StarburstRegionCenterBillboardDiegeticActivateSignal>();
        signals.Declare<StarburstRegionCenterConfigurationWindowSignal>();
    }
}
