/*
 * Registers what the singularity needs: its settings, layer step, systems and painter, the world
 * and billboard layouts, and the signals that control the billboard. The view and billboard
 * receive these services by injection.
 */
namespace Quenvell.Game;

public sealed class SingularityInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<InitialSingularitySettings>("Singularity/InitialSingularitySettings");
        bind.Single<InitialSingularitySteps>();
        bind.Single<InitialSingularitySpawnerSystem>();
        bind.Single<InitialSingularityReach>();
        bind.Single<InitialSingularityCollectSystem>();
        bind.Single<SingularityPainter>();
        bind.World("Singularity/InitialSingularity.xml");
        bind.Hud(HudPlaceEnum.Billboards, "Singularity/InitialSingularityBillboard.xml");
        // The tutorial opens the billboard through a signal, so it needs no reference to it. The
        // billboard still stays hidden if a wormhole journey is under way.
        bind.TutorialAction(
            TutorialStepCustomActionTypeEnum.ShowInitialSingularityBillboardDiegetic,
            static () => new InitialSingularityBillboardDiegeticActivateSignal { State = true });
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<InitialSingularityBillboardDiegeticActivateSignal>();
        signals.Declare<ChangeInitialSingularityBillboardState>();
    }
}
