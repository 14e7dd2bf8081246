namespace Quenvell.Game;

public sealed class PlanetInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreatePlanetSignal>();
        signals.Declare<OnStartFollowPlanetSignal>();
        signals.Declare<PlanetTypeSelectWindowSignal>();
        signals.Declare<PlanetConfigurationWindowSignal>();
        signals.Declare<PlanetProductionWindowSignal>();
    }
}
