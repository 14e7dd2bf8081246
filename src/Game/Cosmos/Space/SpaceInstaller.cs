/*
 * Registers the services, painters, HUD parts, debug commands and window of the space views, and
 * declares the signals that they exchange.
 */
namespace Quenvell.Game;

public sealed class SpaceInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        // Settings, the world view, HUD parts and the window are each bound with a path below
        // Space, so moving such a resource means changing its path here too.
        bind.Settings<StarClusterParticleSettings>("Space/StarCluster");
        bind.Single<SpaceMediator>();
        bind.Single<SpaceAdapter>();
        bind.Single<SpaceObjectsSystem>();
        bind.Single<SpaceManager>();
        bind.Single<GravityWellManager>();
        bind.Single<PilotBeside>();
        bind.Single<SkyPainter>();
        bind.Single<NebulaPainter>();
        bind.Single<StarClusterStarsMono>();
        bind.Single<GalaxyVisualizationController>();
        bind.Single<WaysidePainter>();
        bind.Single<GravityWellPainter>();
        bind.Single<SpaceScenery>();
        bind.World("Space/SpaceView.xml");
        bind.TutorialReason<SpaceLessons>();
        bind.Single<SpaceShortcuts>();
        // Both debug commands act on the SpaceShortcuts bound just above.
        bind.Debug<SpaceShortcuts>("Build", "Next black hole", static space => space.MakeBlackHole());
        bind.Debug<SpaceShortcuts>("Build", "Black hole grows", static space => space.Grow());
        bind.Hud(HudPlaceEnum.Corner, "Space/ReturnToGalaxyButton.xml", order: 5);
        bind.Hud(HudPlaceEnum.Map, "Space/Minimap.xml");
        // The window is tied to its signal type, which DeclareSignals has to declare as well.
        bind.Window<SpaceProductionWindowSignal>("Space/SpaceProductionWindow.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<SpaceSignal>();
        signals.Declare<SpaceProductionWindowSignal>();
        signals.Declare<BackToGalaxyViewSignal>();
        signals.Declare<ChangeStateReturnToGalaxyButtonSignal>();
        // SpaceManager fires this whenever it announces a view, which can be well before that view
        // is shown.
        signals.Declare<SpaceActivateLayerSignal>(optional: true);
    }
}
