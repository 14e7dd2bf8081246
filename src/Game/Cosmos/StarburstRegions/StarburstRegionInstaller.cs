/*
 * Registers the region services, settings, layouts, tutorial actions and mission, and declares the
 * signals they exchange. The configuration signal goes from the window to StarburstRegionManager,
 * which answers with the reload signal that StarburstRegionLabels listens to. The two tutorial
 * actions open the centre billboard through its activate signal.
 */
namespace Quenvell.Game;

public sealed class StarburstRegionInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StarburstRegionsSO>("StarburstRegions/StarburstRegionsSO");
        bind.Single<StarburstRegionMediator>();
        bind.Single<StarburstRegionManager>();
        bind.Single<StarburstRegionOpenings>();
        bind.Single<StarburstClusterPainter>();
        bind.World("StarburstRegions/StarburstRegions.xml");
        bind.World("StarburstRegions/StarburstRegionDiegetics.xml");
        bind.Hud(HudPlaceEnum.Billboards, "StarburstRegions/StarburstRegionCenterBillboard.xml");
        // This signal carries the id of the region that the window's Open method receives.
        bind.Window<StarburstRegionCenterConfigurationWindowSignal>("StarburstRegions/StarburstRegionCenterConfigurationWindow.xml");
        bind.Window("StarburstRegions/StarburstProductionWindow.xml");
        bind.TutorialAction<ShowRegionCentre>();
        bind.TutorialAction<ShowRegion>();
        bind.Mission<CreateStarburstRegionSignal>(MissionTypeEnum.CreateStarburstRegion);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ReloadStarburstDiegeticSignal>();
        signals.Declare<CreateStarburstRegionSignal>();
        signals.Declare<StarburstRegionConfigurationCompleteSignal>();
        signals.Declare<StarburstRegionCenterBillboardDiegeticActivateSignal>();
        signals.Declare<StarburstRegionCenterConfigurationWindowSignal>();
    }
}
