namespace Quenvell.Game;

public sealed class PlanetInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind) => bind.Single<OrbitPainter>();

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreatePlanetSignal>();
        signals.Declare<OnStartFollowPlanetSignal>();
        signals.Declare<PlanetTypeSelectWindowSignal>();
        signals.Declare<PlanetConfigurationWindowSignal>();
        signals.Declare<PlanetProductionWindowSignal>();
    }
}
