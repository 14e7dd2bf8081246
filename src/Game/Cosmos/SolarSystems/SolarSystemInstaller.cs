namespace Quenvell.Game;

public sealed class SolarSystemInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<SolarSystemController>();
        bind.Single<StarSites>();
        bind.Single<StarSiteOpenings>();
        bind.Single<SolarSystemObjects>();
        bind.Single<PreBuildSimplifiedSolarSystemCollectSystem>();
        bind.Single<SolarSystemSitePainter>();
        bind.Single<DustCloudPainter>();
        bind.Single<FarStarPainter>();
        bind.World("SolarSystems/SimplifiedSolarSystems.xml");
        bind.World("SolarSystems/SimplifiedSolarSystemDiegetics.xml");
        bind.Hud(HudPlaceEnum.Billboards, "SolarSystems/SimplifiedSolarSystemBillboardDiegetic.xml");
        bind.Window<SolarSystemProductionWindowSignal>("SolarSystems/SolarSystemProductionWindow.xml");
        bind.TutorialAction<ShowFirstSolarSystem>();
        bind.Single<SolarSystemLessons>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateSimplifiedSolarSystemSignal>();
        signals.Declare<ReloadSimplifiedSolarSystemsSignal>();
        signals.Declare<RemoveAllSolarSystemsAroundBlackHoleSignal>();
        signals.Declare<SimplifiedSolarSystemBillboardDiegeticActivateSignal>();
        signals.Declare<SolarSystemProductionWindowSignal>();
    }
}
