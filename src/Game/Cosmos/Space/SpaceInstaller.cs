namespace Quenvell.Game;

public sealed class SpaceInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<SpaceMediator>();
        bind.TutorialReason<SpaceTutorials>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<SpaceSignal>();
        signals.Declare<SpaceInitializerSignal>();
        signals.Declare<SpaceProductionWindowSignal>();
    }
}
