namespace Quenvell.Game;

public sealed class StarburstRegionInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind) => bind.Single<StarburstRegionMediator>();

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateStarburstRegionSignal>();
        signals.Declare<StarburstRegionCenterConfigurationWindowSignal>();
    }
}
