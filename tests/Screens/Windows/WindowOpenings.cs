/*
 * Maps a window type to the signal that opens it with data from the ThirdWeek game. Open first
 * closes what is open, then fires the window's own signal where it needs a field, star, planet or
 * reward, and a plain open signal otherwise. ThirdWeek has to have begun, since several cases
 * index into its fields and planets and would throw on empty lists.
 */
using static Quenvell.UI.WindowTypeEnum;

namespace Quenvell.Screens;

/// <summary>Opens each window with real content, and closes all others.</summary>
internal sealed class WindowOpenings(
    ThirdWeek game, WindowsModel windows, GravitonManager gravitons, BosonsConfigurationSO bosons, Configurations configurations, OfflineManager offline,
    MemoryGameSo memoryGame, GameTime time, SignalBus signalBus)
{
    public void Open(WindowTypeEnum window)
    {
        // The list is copied first because a close signal can change IsOpen, which the query would
        // otherwise read while signals are being fired.
        foreach (var open in windows.Windows.Where(static window => window.IsOpen).ToList()) signalBus.Fire(WindowSignal.Close(open.WindowType));
        switch (window)
        {
            // Field 2 is the first gravity field that ThirdWeek leaves without a graviton, while
            // field 0 in the next case has one.
            case AutomateStructureWindow: signalBus.Fire(new AutomateStructureWindowSignal { HotSpotData = game.GravityFields[2] }); break;
            case GravityFieldsUpgradeWindow: signalBus.Fire(new GravityFieldsUpgradeWindowSignal { HotSpotData = game.GravityFields[0] }); break;
            case UpgradeMagneticFieldWindow: signalBus.Fire(new UpgradeMagneticFieldsWindowSignal { HotSpotData = game.GluonFields[0] }); break;
            case GravitonDetailsWindow: signalBus.Fire(GravitonOpenWindowSignal.For(gravitons.GravitonDataList[0])); break;
            case MendeleevElementDetailsWindow: signalBus.Fire(new MendeleevElementDetailsWindowSignal { ResourceType = ResourceTypeEnum.Carbon }); break;
            case IsotopeElementDetailsWindow: signalBus.Fire(Carbon12()); break;
            case BosonElementDetailsWindow: signalBus.Fire(new BosonElementDetailsWindowSignal { Element = bosons.Resources[BosonTypeEnum.Higgs] }); break;
            case ResourceDetailsWindow:
                signalBus.Fire(new ResourceDetailsWindowSignal { ResourceType = ResourceTypeEnum.Nucleon, MissingResource = -900 });
                break;
            case HadronColliderWindow: signalBus.Fire(new ParticleColliderWindowSignal { Hadron = true }); break;
            // This window gets the star in the state StarCore; the solar system below gets the
            // remnant, which has the planets.
            case SupernovaRemnantWindow: signalBus.Fire(new SupernovaRemnantWindowSignal { UID = ThirdWeek.Core }); break;
            case StarExplosionLabelWindow: signalBus.Fire(new StarExplosionLabelWindowSignal { Text = "Star's exploding" }); break;
            case SolarSystemProductionWindow: signalBus.Fire(new SolarSystemProductionWindowSignal { UID = ThirdWeek.Remnant }); break;
            case SpaceProductionWindow: signalBus.Fire(new SpaceProductionWindowSignal { UID = game.Region }); break;
            case StarburstRegionCenterConfigurationWindow: signalBus.Fire(new StarburstRegionCenterConfigurationWindowSignal { UID = game.Region }); break;
            // The last planet entry is the free place, so a type can still be chosen for it.
            case PlanetTypeSelectionWindow: signalBus.Fire(new PlanetTypeSelectWindowSignal { UID = game.Planets[^1].UID }); break;
            case PlanetConfigurationWindow:
                signalBus.Fire(new PlanetConfigurationWindowSignal { UID = game.Planets[^1].UID, PlanetType = StructureTypeEnum.PlanetGas2 });
                break;
            case PlanetProductionWindow: signalBus.Fire(new PlanetProductionWindowSignal { UID = game.Planets[0].UID }); break;
            // Planet 1 had its construction sped up and got no civilization; planet 0 in the next
            // case got one in ThirdWeek.
            case CivilizationConfiguration: signalBus.Fire(new CivilizationConfigurationWindowSignal { PlanetUID = game.Planets[1].UID }); break;
            case CivilizationDetailsWindow: signalBus.Fire(new CivilizationDetailsWindowSignal { UID = game.Planets[0].UID }); break;
            case MemoryGameSummaryWindow: signalBus.Fire(new MemoryGameOpenSummaryWindowSignal { Level = 7, Points = 1240, Rewards = Rewards }); break;
            case MemoryGameTreasureSummaryWindow: signalBus.Fire(new MemoryGameTreasureGameSummaryWindowSignal { Rewards = Rewards }); break;
            case MemoryGameReviveWindow: signalBus.Fire(new MemoryGameOpenReviveWindowSignal { Model = Run() }); break;
            case MemoryGameTreasureWindow: signalBus.Fire(new TreasureGameChangeStateSignal { State = TreasureStateEnum.Initialize }); break;
            // No window signal is fired here, so the window depends on what the simulated hour of
            // absence sets off.
            case OfflineRewardsWindow: offline.SimulateOffline(TimeUtils.SecondsInHour); break;
            // Windows without a case are opened by their type alone, so a new window that needs
            // data has to get a case above.
            default: signalBus.Fire(WindowSignal.Open(window)); break;
        }

        // The first tab of these windows shows little or nothing here.
        if (window is FactoryWindow or ResourcesContainerWindow) windows.GetWindow(window)!.Object.GetInChildren<TabBar>()!.Select(1);
    }

    /// <summary>
    /// Each access builds a new dictionary, so a window that changes its rewards can't affect a
    /// later one.
    /// </summary>
    private static Dictionary<ResourceTypeEnum, int> Rewards => new()
    {
        [ResourceTypeEnum.Quark] = 1800,
        [ResourceTypeEnum.Nucleon] = 240,
        [ResourceTypeEnum.Tachyon] = 2,
    };

    private MemoryGameStateModel Run()
    {
        var run = new MemoryGameStateModel(time);
        // The run is begun before the signal carries it, so the revive window never receives an
        // unstarted model.
        run.Begin(memoryGame);
        return run;
    }

    /// <summary>
    /// Both properties have to name the same isotope, since the details and the type are passed
    /// separately.
    /// </summary>
    private IsotopeElementDetailsWindowSignal Carbon12() => new()
    {
        Element = configurations.Read<IsotopesDetailsSO>("PhysicsTables/IsotopesDetailsSO").Resources[IsotopeTypeEnum.Carbon_12],
        IsotopeType = IsotopeTypeEnum.Carbon_12,
    };
}
