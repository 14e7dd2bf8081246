namespace Quenvell.Game;

public sealed class CompendiumInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind) => bind.TutorialReason<CompendiumTutorials>();

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CompendiumWindowSignal>();
        signals.Declare<BurgerCompendiumSignal>();
    }
}
