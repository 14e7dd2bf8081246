/*
 * Turns a mission into a text script for a scripted player and parses it into steps. For asks
 * ScriptFor, which chooses by mission type and by the state of the game at that moment: layer,
 * space view, resources and stars. In, InSector and OutOfSpace return only a step of travel while
 * the player is elsewhere, and Get, Supply and BuildStar put a missing resource first. A script
 * may therefore cover just the next leg, and For has to be asked again to get further. Nothing is
 * remembered between calls.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Game;

/// <summary>
/// What a scripted player does for a mission, as steps of a script. What needs no more than gathering in the layer where he is has none.
/// </summary>
internal sealed class QuestErrands(PlayView view)
{
    private const string BetterGluons = "fly to gluon field; press UpgradeButton; press ProductionAmount/CreateButton";
    private const string Knock = "press BackgroundButton; wait 0.4";
    private const string Leave = "press ReturnToGalaxyButton; wait 3; fly to singularity";
    /// <summary>
    /// Below this amount a resource counts as missing, and IsRich is measured in multiples of it.
    /// </summary>
    private const double ALoad = 100;

    /// <summary>Further levels of a gluon field cost tachyons.</summary>
    private const int CheapLevels = 5;

    /// <summary>
    /// The parser takes one step per line, so each semicolon followed by a space becomes a line
    /// break. A semicolon without the space would stay inside its step.
    /// </summary>
    public IEnumerable<IPlayStep> For(MissionSO mission) =>
        PlayScript.Parse(ScriptFor(mission).Replace("; ", "\n", StringComparison.Ordinal)).Select(static line => line.Step);

    /// <summary>
    /// Arms are tried from the top, so those with a condition must stand before the general arm of
    /// the same type: BuildCorrect for StarPopulationIII builds a star, and for other structures
    /// brings supplies. StructureOwning has only the arm for black holes, and otherwise ends in the
    /// empty script.
    /// </summary>
    private string ScriptFor(MissionSO mission) => mission.MissionTypeEnum switch
    {
        MissionTypeEnum.UpgradeGravityField => OutOfSpace("fly to gravity field; press UpgradeButton; press CreateButton"),
        MissionTypeEnum.UpgradeMagneticField => OutOfSpace($"fly to gluon field; press UpgradeButton; press {mission.MagneticFieldUpgradeType}/CreateButton"),
        MissionTypeEnum.RefuelGluonField => Get(Nucleon),
        MissionTypeEnum.ResourceType or MissionTypeEnum.CollectResourceToStorage or MissionTypeEnum.MagneticFieldProduction => Get(mission.TargetMissionResourceType),
        MissionTypeEnum.BuildStars => BuildStar(),
        MissionTypeEnum.BuildCorrect when mission.TargetMissionStructureType == StructureTypeEnum.StarPopulationIII => BuildStar(),
        MissionTypeEnum.StructureOwning when mission.TargetMissionStructureType == StructureTypeEnum.BlackHole => In(LayerTypeEnum.Space, EndStar()),
        MissionTypeEnum.CollectStarCore or MissionTypeEnum.BuildSupernovaRemnants => In(LayerTypeEnum.Space, EndStar()),
        MissionTypeEnum.ExpandArea => In(
            view.Get<StructureSitesSO>().Sites[StructureTypeEnum.PlayableAreaStructure].LayerType, "fly to PlayableAreaStructure; press UpgradeArea; wait 6"),
        MissionTypeEnum.BlackHoleUpgrade => InSector("fly to singularity; press BlackHoleUpgradesButton; press BlackHoleUpgrade; wait 6"),
        MissionTypeEnum.BuildCorrect => Supply(mission.TargetMissionStructureType),
        MissionTypeEnum.Healing => In(LayerTypeEnum.Atom, "fly to HealingStructure; wait 5"),
        MissionTypeEnum.UnlockVantor => In(LayerTypeEnum.QGP, "fly to EntropyStructure; press OpenVantorButton; take; wait 8"),
        MissionTypeEnum.ClaimEquation => In(LayerTypeEnum.QGP, "fly to EquationStructure; press OpenEquationButton; take"),
        MissionTypeEnum.Build when mission.TargetMissionStructureType == StructureTypeEnum.ConveyorBelt =>
            In(LayerTypeEnum.QGP, $"fly to {FieldOf(mission)} field; press OpenButton; press ConveyorBelt/Button"),
        MissionTypeEnum.Build => OutOfSpace($"fly to free {FieldOf(mission)} field; press OpenButton; press Graviton/Button"),
        MissionTypeEnum.GravitonOwning => OutOfSpace("fly to free gravity field; press OpenButton; press Graviton/Button"),
        MissionTypeEnum.GameProgress => Missing(Nucleon) && mission.TargetMissionValue > (int)GameProgressLayerTypeEnum.Nucleon
            ? Get(Nucleon)
            : "press EpochBar; until shown FillButton",
        MissionTypeEnum.OpenSchrodingerBox => $"press CapsuleButton; wait 1; {Knock}; {Knock}; {Knock}; wait 1; press ReturnButton; wait 1",
        MissionTypeEnum.MemoryGame => In(LayerTypeEnum.Atom, "fly to MemoryGameStructure; press EnterButton; wait 1; press PlayButton; until shown CloseButton"),
        MissionTypeEnum.OwnPlanets => "fly to slot; press ConfigurationState; press Button; press BuildButton",
        MissionTypeEnum.CreateCivilization => "fly to planet; press ButtonCivilization; press Button",
        MissionTypeEnum.CivilizationTask => "fly to planet; press ButtonCivilization; take",
        _ => "",
    };

    /// <summary>
    /// More than 20 loads of 100, so 2000 quarks are not enough yet.
    /// </summary>
    private bool IsRich => view.Get<ResourcesMediator>().ReturnResourceValue(Quark) > 20 * ALoad;

    private bool HasPoorGluons
    {
        // Looks only at the nearest gluon field. Level 4 is still poor, level 5 is not, and
        // without a field or its data the answer is false.
        get
        {
            var fields = view.Get<GenericFieldsManager>();
            return FieldPlayWords.Nearest(fields, view.Get<GameECSViewsManager>(), HotSpotFieldTypeEnum.Magnetic, static _ => true) is { } nearest
                && fields.GetMagneticFieldDataByGUID(nearest.OwnerUID) is { ProductionAmountLevel: < CheapLevels };
        }
    }

    /// <summary>Whoever comes with a full load can take nothing along.</summary>
    private static string FeedGluons(string gather) => $"fly to singularity; fly to idle gluon field; {gather}; press UnloadButton; fly to singularity";

    private static string FieldOf(MissionSO mission) => mission.HotSpotFieldTypeEnum == HotSpotFieldTypeEnum.Magnetic ? "gluon" : "gravity";

    /// <summary>
    /// Quarks and electrons need only the right layer. Other resources without an arm of their own
    /// wait until there are 100 nucleons; this calls Get once more at most, since Nucleon has its
    /// own arm.
    /// </summary>
    private string Get(ResourceTypeEnum resource) => resource switch
    {
        Quark => In(LayerTypeEnum.QGP, ""),
        Nucleon => In(LayerTypeEnum.QGP, IsRich && HasPoorGluons ? BetterGluons : FeedGluons("gather Nucleon 12")),
        Electron => In(LayerTypeEnum.Atom, ""),
        _ => Missing(Nucleon) ? Get(Nucleon) : In(LayerTypeEnum.Atom, FeedGluons("gather Hydrogen 8; gather Helium 8")),
    };

    /// <summary>Goes to a star that has not ended, waits for its core, gathers what lies around it, and decides.</summary>
    private string EndStar()
    {
        var (space, stars) = (view.Get<SpaceMediator>(), view.Get<StarMediator>());
        if (space.GetCurrentSpaceViewType() != SpaceViewTypeEnum.SolarSystem)
        {
            // The comparisons here and below depend on the order of StarStateEnum: a star before
            // SupernovaRemnant can still be ended, and if there is none a new one is built.
            return stars.GetDataFromSave()!.Exists(static star => star.CurrentStarState < StarStateEnum.SupernovaRemnant)
                ? "fly to burning star; press EnterButton; wait 2"
                : BuildStar();
        }

        var star = stars.GetDataFromSave(space.GetCurrentSolarSystem()!);
        if (star is { CurrentStarState: < StarStateEnum.StarCore }) return "fly to shown star; until star = 4 within 2000; wait 5";
        // Reached with no star found or with one that is past its core, where nothing is left to
        // do in this solar system.
        if (star is not { CurrentStarState: StarStateEnum.StarCore }) return Leave;
        // Without particles around it, the core itself is next: it is collected if the star has no
        // saved starburst region, otherwise the region's button is pressed.
        if (star.PersistentParticlesToCollect.Count == 0)
            return "fly to shown star; " + (view.Get<StarburstRegionMediator>().GetDataFromSave(star.StarUID) is null ? "press CollectStarCoreButton; wait 1" : "press BuildButton; wait 1; take; wait 2");
        if (view.FindPressable("CollectButton") is not null) return "press CollectButton; wait 2";
        // With full storage nothing more can be picked up, so he leaves the solar system instead
        // of flying to the particles.
        return view.Get<PlayerStorageManager>().FreeSpace > 0 ? "fly to shown star; fly to particles 10" : Leave;
    }

    /// <summary>Brings what he has, or gets what he has none of.</summary>
    private string Supply(StructureTypeEnum structure)
    {
        // Missing means less than 100 here, whatever the structure costs. If nothing is missing,
        // FirstOrDefault returns the default of the enum, which the next line expects to be None.
        var missing = view.Get<StructureManager>().GetStructureResources(structure).Keys.FirstOrDefault(Missing);
        return missing == None ? In(view.Get<StructureSitesSO>().Sites[structure].LayerType, $"fly to {structure}; wait 2.5") : Get(missing);
    }

    /// <summary>The first region shows its stars only to who can pay one.</summary>
    private string BuildStar()
    {
        var price = view.Get<StructureManager>().GetStructureResources(StructureTypeEnum.StarPopulationIII);
        // Compares with the real price, unlike Supply: with 250 of a resource that costs 300, this
        // one is fetched first, although Missing would let it pass.
        var missing = price.FirstOrDefault(cost => view.Get<ResourcesMediator>().ReturnResourceValue(cost.Key) < cost.Value).Key;
        if (missing != None) return Get(missing);
        return InSector(view.Get<StarSites>().CountOpen() > 0
            ? "fly to star site; wait 2.5"
            : "fly to region; press StarburstRegionCenterBillboard/Button; press PopulationIII/Button; wait 4");
    }

    private bool Missing(ResourceTypeEnum resource) => view.Get<ResourcesMediator>().ReturnResourceValue(resource) < ALoad;

    /// <summary>Fields lie in the other layers.</summary>
    private string OutOfSpace(string script) => view.Get<GameECSViewsManager>().CurrentLayerType == LayerTypeEnum.Space ? In(LayerTypeEnum.Atom, "") : script;

    /// <summary>
    /// Inside a solar system the script is dropped for this call and he only leaves; the next call
    /// can then return it.
    /// </summary>
    private string InSector(string script) =>
        view.Get<SpaceMediator>().GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem ? Leave : In(LayerTypeEnum.Space, script);

    /// <summary>
    /// Moves one layer per call, so a target two layers away takes two calls before the script
    /// itself is returned. The order of LayerTypeEnum has to match the order in which the buttons
    /// step through the layers.
    /// </summary>
    private string In(LayerTypeEnum layer, string script)
    {
        var here = view.Get<GameECSViewsManager>().CurrentLayerType;
        return here == layer ? script : here < layer ? "press NextLayerButton; wait 8" : "press PreviousLayerButton; wait 8";
    }
}
