namespace Quenvell.Game;

public sealed class SpaceInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<SpaceMediator>();
        bind.TutorialReason<SpaceTutorials>();
        bind.Hud(HudPlaceEnum.Corner, "Space/ReturnToGalaxyButton.xml", order: 20);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<SpaceSignal>();
        signals.Declare<SpaceInitializerSignal>();
        signals.Declare<SpaceProductionWindowSignal>();
        signals.Declare<ChangeStateReturnToGalaxyButtonSignal>();
        signals.Declare<BackToGalaxyViewSignal>();
    }
}
