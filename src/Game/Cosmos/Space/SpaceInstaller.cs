namespace Quenvell.Game;

public sealed class SpaceInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    private static readonly MissionTypeEnum[] MissionsInSpace =
    [
        MissionTypeEnum.BuildStars, MissionTypeEnum.CollectStarCore, MissionTypeEnum.BlackHoleUpgrade, MissionTypeEnum.BuildSupernovaRemnants,
        MissionTypeEnum.CreateStarburstRegion, MissionTypeEnum.OwnPlanets, MissionTypeEnum.StructureOwning,
    ];

    public void Binds(Bindings bind)
    {
        bind.Settings<StarClusterParticleSettings>("Space/StarCluster");
        bind.Single<SpaceMediator>();
        bind.Single<SpaceAdapter>();
        bind.Single<Spectacle>();
        bind.Single<SpaceObjectsSystem>();
        bind.Single<SpaceStreamSystem>();
        bind.Single<SpaceDissolve>();
        bind.Single<SpaceManager>();
        bind.Single<GravityWellManager>();
        bind.Single<PilotBeside>();
        bind.Single<SpaceApproach>();
        bind.Single<SpaceCurrents>();
        bind.Single<FlightFromAfar>();
        bind.Single<WayToSector>();
        bind.Single<WayToSite>();
        bind.Single<WheelJourney>();
        bind.Single<SpaceGoalFinder>();
        bind.Single<StarUses>();
        bind.Single<SpareGoals>();
        bind.Single<RegionOffer>();
        bind.Single<FirstOrbitCall>();
        bind.Single<SpaceGoals>();
        bind.Single<ErrandGoals>();
        bind.Single<SpacePrices>();
        bind.Single<StarOffer>();
        bind.Single<SpaceSupplies>();
        bind.Single<SpaceWork>();
        bind.Single<Landmarks>();
        bind.Single<MinimapSights>();
        bind.Single<SkyPainter>();
        bind.Single<HomeGalaxyPainter>();
        bind.Single<FarNovaPainter>();
        bind.Single<StardustPainter>();
        bind.Single<RegionLights>();
        bind.Single<NebulaPainter>();
        bind.Single<StarClusterStarsMono>();
        bind.Single<GalaxyVisualizationController>();
        bind.Single<WaysidePainter>();
        bind.Single<WaysideVisits>();
        bind.Single<SpaceEdgePainter>();
        bind.Single<GravityWellPainter>();
        bind.Single<SpaceScenery>();
        bind.World("Space/SpaceView.xml");
        bind.TutorialReason<SpaceLessons>();
        foreach (var mission in MissionsInSpace)
            bind.MissionPlace<SpaceWork>(mission, static (errand, work) => work.Find(errand));
        bind.MissionPlace<SpaceWork>(MissionTypeEnum.BuildCorrect, static (errand, work) => work.FindStar(errand.Structure));
        bind.Single<SpaceShortcuts>();
        bind.Debug<SpaceShortcuts>("Build", "Next black hole", static space => space.MakeBlackHole());
        bind.Debug<SpaceShortcuts>("Build", "Black hole grows", static space => space.Grow());
        bind.Hud(HudPlaceEnum.Billboards, "Space/LandmarkSigns.xml", order: -10);
        bind.Hud(HudPlaceEnum.Corner, "Space/ReturnToGalaxyButton.xml", order: 5);
        bind.Hud(HudPlaceEnum.Map, "Space/Minimap.xml");
        bind.Window<SpaceProductionWindowSignal>("Space/SpaceProductionWindow.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<SpaceSignal>();
        signals.Declare<SpaceProductionWindowSignal>();
        signals.Declare<BackToGalaxyViewSignal>();
        signals.Declare<SpaceActivateLayerSignal>(optional: true);
    }
}
