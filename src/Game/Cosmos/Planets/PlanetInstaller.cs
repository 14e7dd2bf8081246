/*
 * Binds the settings, services, painters, labels and windows for planets, and declares the signals
 * that connect them. A CreatePlanetSignal makes PlanetManager turn a free orbit into a planet
 * under construction and register a timer. When that timer ends, PlanetManager saves the new state
 * and announces it with PlanetStateModifySignal.
 */
namespace Quenvell.Game;

public sealed class PlanetInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        // PlanetManager reads the chosen type from here by key when a build begins, so a type that
        // players can build needs an entry, or the lookup throws.
        bind.Settings<PlanetsSO>("Planets/PlanetsSO");
        bind.Settings<PlanetLooks>(PlanetLooks.Key);
        bind.Single<PlanetMediator>();
        bind.Single<PlanetPositionSystem>();
        bind.Single<PlanetSpawnerSystem>();
        bind.Single<PlanetOrbitSystem>();
        bind.Single<PlanetManager>(); // Before the others: they tell and show what it has just changed.
        bind.Single<PlanetOrbits>();
        bind.Single<PlanetProduction>();
        bind.Single<PlayerFollowPlanetSystem>();
        bind.Single<PlanetZoom>();
        bind.Single<PlanetLessons>();
        bind.Single<PlanetPreview>();
        bind.Single<PlanetPainter>();
        bind.Single<OrbitPainter>();
        bind.Single<SettledPlanetPainter>();
        bind.Single<DistantPlanetPainter>();
        bind.World("Planets/Planets.xml");
        bind.Hud(HudPlaceEnum.Billboards, "Planets/PlanetLabels.xml", order: -10);
        bind.Hud(HudPlaceEnum.Billboards, "Planets/PlanetBillboard.xml");
        bind.Window<PlanetTypeSelectWindowSignal>("Planets/PlanetTypeSelectionWindow.xml");
        bind.Window<PlanetConfigurationWindowSignal>("Planets/PlanetConfigurationWindow.xml");
        bind.Window<PlanetProductionWindowSignal>("Planets/PlanetProductionWindow.xml");
        // The progress is counted anew from the saved planets and takes nothing from the signal:
        // with three orbits of which one is free, it is 2.
        bind.Mission<CreatePlanetSignal, PlanetManager>(
            MissionTypeEnum.OwnPlanets,
            static (_, planets) => planets.GetDataFromSave().Count(static planet => !planet.IsSlot));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreatePlanetSignal>();
        signals.Declare<CreateFirstPlanetSlotSignal>();
        signals.Declare<PlanetStateModifySignal>(optional: true);
        signals.Declare<OnStartFollowPlanetSignal>();
        signals.Declare<PlanetTypeSelectWindowSignal>();
        signals.Declare<PlanetConfigurationWindowSignal>();
        signals.Declare<PlanetProductionWindowSignal>();
    }
}
