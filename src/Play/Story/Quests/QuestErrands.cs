using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Play;

/// <summary>Scripts for each kind of mission. A script is empty if gathering resources is enough.</summary>
internal sealed class QuestErrands(PlayView view, bool invests)
{
    public const double HealthForAField = 70;

    private const double Riches = 1500;
    private const double PriceOfUpgrade = 1000;
    private const double SecondsBetweenPlanets = 600;
    private const double SecondsForAPlanet = 90;

    private readonly SupplyErrands _supply = new(view, invests);
    private readonly SpaceErrands _space = new(view, invests);
    private readonly PlanetErrands _planets = new(view, invests);

    /// <summary>Tachyons for the next number and the next equation.</summary>
    public double TachyonsForStory => NumberPrice.GetValueOrDefault(Tachyon) + EquationPrice.GetValueOrDefault(Tachyon);

    private Dictionary<ResourceTypeEnum, double> NumberPrice
    {
        get
        {
            var entropy = view.Get<EntropyManager>();
            var numbers = view.Get<EntropySO>().Numbers;
            return entropy.GetCost(numbers[Math.Min(entropy.VantorPlayerNumber, numbers.Count) - 1]);
        }
    }

    private Dictionary<ResourceTypeEnum, double> EquationPrice
    {
        get
        {
            var equations = view.Get<EquationManager>();
            return equations.EquationDataList.FirstOrDefault(static equation => !equation.IsClaimed) is { } next ? equations.GetCost(next) : [];
        }
    }

    /// <summary>Heals the player if they have too little health for gathering atoms and can pay for enough healing. Otherwise returns null.</summary>
    public string? Heal()
    {
        var (health, owned) =
            (view.Get<PlayerHealthManager>(), view.Get<ResourcesMediator>().ReturnResourceValue(view.Get<HealingStructureCollectModel>().ResourceType));
        return health.CurrentPlayerHealth < HealthForAField
            && health.CurrentPlayerHealth + health.CalculateHealing(int.CreateSaturating(owned)).Health >= HealthForAField
            && view.Get<GameECSViewsManager>().CurrentLayerType == LayerTypeEnum.Atom
            && view.Get<StructureManager>().IsStructureBuilt(StructureTypeEnum.HealingStructure) ? "fly to HealingStructure; wait 6" : null;
    }

    /// <summary>
    /// Opens capsules, and spends what the story doesn't need: on a larger area, a recipe, sometimes a planet, gifts to civilizations, or better fields.
    /// Returns null if there is too little.
    /// </summary>
    public string? Treat()
    {
        if (view.FindPressable("CapsuleButton") is not null) return SupplyErrands.OpenCapsule;
        if (view.Get<CivilizationMediator>().GetDataFromSave() is [_, ..] && view.Get<GameTime>().Elapsed % SecondsBetweenPlanets < SecondsForAPlanet
            && Owns(Hydrogen, Riches))
        {
            return _planets.BuildPlanet();
        }

        var area = view.Get<PlayableAreaManager>();
        if (!invests || !view.Get<StructureManager>().IsStructureBuilt(StructureTypeEnum.PlayableAreaStructure)) return null;
        var reserve = view.Get<CivilizationMediator>().GetDataFromSave() is [_, ..] ? 0.5 : 1; // Once there are towns, the player saves nothing for the story.
        if (area.IsIncreaseStructureLevelAvailable && area.NextLevelRequirements.All(cost => Owns(cost.Key, cost.Value * reserve))) return ExpandArea();
        if ((_supply.FindAffordableResearch() ?? _planets.GiveAway()) is { } errand) return errand;
        return Owns(Quark, NumberPrice.GetValueOrDefault(Quark) + EquationPrice.GetValueOrDefault(Quark))
            ? _supply.UpgradeField(LayerTypeEnum.QGP) ?? _supply.UpgradeField(LayerTypeEnum.Atom)
            : null;

        bool Owns(ResourceTypeEnum resource, double price) => view.Get<ResourcesMediator>().ReturnResourceValue(resource) > 2 * price;
    }

    /// <summary>Used when no mission can be continued: improves fields, settles another civilization, or leaves space, where the player can gather little.</summary>
    public IEnumerable<IPlayStep> WithoutMission()
    {
        if (view.Get<CivilizationMediator>().GetDataFromSave() is [_, ..]) return PlayScript.Steps(invests ? _supply.Improve() : _planets.Settle());
        return view.Get<GameECSViewsManager>().CurrentLayerType == LayerTypeEnum.Space ? PlayScript.Steps(_supply.Get(Quark)) : [];
    }

    public IEnumerable<IPlayStep> For(MissionSO mission) => PlayScript.Steps(ScriptFor(mission));

    private string ScriptFor(MissionSO mission) => mission.MissionTypeEnum switch
    {
        MissionTypeEnum.UpgradeGravityField =>
            _supply.In(LayerTypeEnum.QGP, "fly to plain gravity field; press SimplifiedBillboardGravity/UpgradeButton; press CreateButton"),
        MissionTypeEnum.UpgradeMagneticField =>
            _supply.In(LayerTypeEnum.QGP, $"fly to gluon field; press BillboardMagnetic/UpgradeButton; press {mission.MagneticFieldUpgradeType}/CreateButton"),
        MissionTypeEnum.RefuelGluonField => _supply.Get(Nucleon),
        MissionTypeEnum.ResourceType or MissionTypeEnum.CollectResourceToStorage or MissionTypeEnum.MagneticFieldProduction =>
            _supply.Get(mission.TargetMissionResourceType),
        MissionTypeEnum.BuildStars => _space.BuildStar(),
        MissionTypeEnum.BuildCorrect when mission.TargetMissionStructureType == StructureTypeEnum.StarPopulationIII => _space.BuildStar(),
        MissionTypeEnum.StructureOwning or MissionTypeEnum.CollectStarCore or MissionTypeEnum.BuildSupernovaRemnants => _space.TendStars(),
        MissionTypeEnum.ExpandArea => ExpandArea(),
        MissionTypeEnum.BlackHoleUpgrade => _space.GrowBlackHole(),
        MissionTypeEnum.CreateStarburstRegion => _space.OpenRegion(),
        MissionTypeEnum.BuildCorrect => Supply(mission.TargetMissionStructureType),
        MissionTypeEnum.Healing when view.Get<PlayerHealthManager>().IsFullHealth => _supply.Get(Hydrogen), // It hurts the player.
        MissionTypeEnum.Healing => _supply.In(LayerTypeEnum.Atom, "fly to HealingStructure; wait 5"),
        MissionTypeEnum.UnlockVantor => FindNumber(),
        MissionTypeEnum.ClaimEquation => SolveEquation(),
        MissionTypeEnum.Build => _supply.Automate(mission.TargetMissionStructureType, mission.HotSpotFieldTypeEnum),
        MissionTypeEnum.Spend => UpgradeGraviton(mission.TargetMissionResourceType),
        MissionTypeEnum.GravitonOwning => _supply.Automate(StructureTypeEnum.Graviton, HotSpotFieldTypeEnum.Gravity),
        MissionTypeEnum.CosmicStringOwning => _supply.Automate(StructureTypeEnum.ConveyorBelt, HotSpotFieldTypeEnum.Gravity),
        MissionTypeEnum.GameProgress => FillEpoch(),
        MissionTypeEnum.MemoryGame => _supply.In(LayerTypeEnum.Atom, "fly to MemoryGameStructure; press EnterButton; wait 1; press PlayButton"),
        MissionTypeEnum.ResearchBlueprint => _supply.Research(static blueprint => !blueprint.IsIsotope),
        MissionTypeEnum.OwnPlanets => _planets.BuildPlanet(),
        MissionTypeEnum.CreateCivilization => _planets.Settle(isUrgent: true),
        MissionTypeEnum.CivilizationTask => _planets.Deliver(),
        _ => "",
    };

    /// <summary>Brings resources to a building, or gets the first one that is missing.</summary>
    private string Supply(StructureTypeEnum structure)
    {
        if (!view.Get<StructureManager>().IsStructureUnlocked(structure)) return "";
        var missing = view.Get<StructureManager>().GetStructureResources(structure).FirstOrDefault(cost => _supply.IsMissing(cost.Key, cost.Value)).Key;
        return missing == None ? _supply.In(view.Get<StructureSitesSO>().Sites[structure].LayerType, $"fly to {structure}; wait 2.5") : _supply.Get(missing);
    }

    private string ExpandArea() => _supply.Bring(
        view.Get<PlayableAreaManager>().NextLevelRequirements,
        _supply.In(
            view.Get<StructureSitesSO>().Sites[StructureTypeEnum.PlayableAreaStructure].LayerType, "fly to PlayableAreaStructure; press UpgradeArea; wait 6"));

    private string UpgradeGraviton(ResourceTypeEnum resource) => _supply.Bring(
        new Dictionary<ResourceTypeEnum, double> { [resource] = PriceOfUpgrade },
        _supply.In(LayerTypeEnum.QGP, "fly to gravity field; press SimplifiedBillboardGravity/OpenButton; press Graviton/Button; press CreateButton"));

    private string FindNumber() => _supply.Bring(NumberPrice, _supply.In(LayerTypeEnum.QGP, "fly to EntropyStructure; press OpenVantorButton; take; wait 8"));

    private string SolveEquation() => _supply.Bring(EquationPrice, _supply.In(LayerTypeEnum.QGP, "fly to EquationStructure; press OpenEquationButton; take"));

    private string FillEpoch()
    {
        var missing = view.Get<GameProgressManager>().GetMissingResources().ToDictionary(static missing => missing.Resource, static missing => missing.Amount);
        return _supply.Bring(missing, "press EpochBar; until shown FillButton");
    }
}
