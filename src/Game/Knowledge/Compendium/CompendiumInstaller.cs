namespace Quenvell.Game;

public sealed class CompendiumInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CompendiumWindowSignal>();
        signals.Declare<BurgerCompendiumSignal>();
    }
}
