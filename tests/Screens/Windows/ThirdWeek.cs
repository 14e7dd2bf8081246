/*
 * Brings a running game to a rich state by firing signals and pressing debug buttons. Begin starts
 * an asynchronous sequence that opens the game, adds resources, fills fields, adds two stars,
 * settles planets around one of them and moves the view there. HasBegun turns true only at its
 * end, and the showcases offer no names before that. The planet, field and region properties read
 * the current data on each access, so their contents change while the sequence runs.
 */
namespace Quenvell.Screens;

/// <summary>A game in its third week, where every window has something to show.</summary>
internal sealed class ThirdWeek(
    RunningGame game, Scenes scenes, Waits waits, IEnumerable<DebugAction> debug, HotSpotGetterManager fields, FieldAutomation automation, StarMediator stars,
    PlanetMediator planets, StarburstRegionMediator regions, ExpeditionsSO expeditions, SignalBus signalBus)
{
    /// <summary>UIDs of the remnant of a star with planets, and of a star that has just exploded.</summary>
    public const string Remnant = "remnant", Core = "core";

    private const string Sector = GalaxySectorData.FirstUID;

    private static readonly BlueprintTypeEnum[] Blueprints =
    [
        BlueprintTypeEnum.Carbon12, BlueprintTypeEnum.Oxygen16, BlueprintTypeEnum.Nitrogen15, BlueprintTypeEnum.Iron56, BlueprintTypeEnum.Helium3,
        BlueprintTypeEnum.H2S, BlueprintTypeEnum.CH4, BlueprintTypeEnum.NaCl,
    ];

    private static readonly Dictionary<ResourceTypeEnum, int> Wallet = new()
    {
        [ResourceTypeEnum.Quark] = 8_200_000, [ResourceTypeEnum.Nucleon] = 3_100_000, [ResourceTypeEnum.Photon] = 84_200, [ResourceTypeEnum.Sulfur] = 820,
        [ResourceTypeEnum.H2S] = 140, [ResourceTypeEnum.CH4] = 12, [ResourceTypeEnum.Carbon12] = 40, [ResourceTypeEnum.Helium3] = 7,
        [ResourceTypeEnum.Boost2] = 3, [ResourceTypeEnum.Boost10] = 1, [ResourceTypeEnum.SchrodingerCapsuleBlueprint] = 2,
    };

    /// <summary>All quests except the last one are completed.</summary>
    public static NewGameSO Beginning { get; } = new()
    {
        FinishedTutorials = NewGameSO.PastLessons.FinishedTutorials,
        ClaimedQuests = [.. NewGameSO.PastLessons.ClaimedQuests.Where(static quest => quest < QuestTypeEnum.quest_primordial_civilization)],
        UnlockedFeatures = NewGameSO.PastLessons.UnlockedFeatures,
    };

    /// <summary>The planets of the remnant, in the order of their orbits. The last one is a free place.</summary>
    public IReadOnlyList<PlanetData> Planets => planets.GetDataFromSave().FindAll(static planet => planet.ParentUID == Remnant);

    /// <summary>Two fields with a graviton, one of them with a cosmic string, and one field without helpers.</summary>
    public IReadOnlyList<HotSpotData> GravityFields => FieldsOf(HotSpotFieldTypeEnum.Gravity);

    /// <summary>
    /// Gluon fields carry the type Magnetic.
    /// </summary>
    public IReadOnlyList<HotSpotData> GluonFields => FieldsOf(HotSpotFieldTypeEnum.Magnetic);

    /// <summary>
    /// Needs at least one region in the save. Both stars and the region windows refer to this first
    /// one.
    /// </summary>
    public string Region => regions.GetDataFromSave()[0].UID;

    /// <summary>Whether the player has arrived at the remnant.</summary>
    public bool HasBegun { get; private set; }

    /// <summary>Gives the player the progress of three weeks.</summary>
    public void Begin() => waits.Start(async () =>
    {
        await game.Open(withInterface: true);
        await waits.Seconds(1, scenes.Root.Lifetime);
        Earn();
        Build();
        Press("Next daily reward", "Next daily reward", "Next event", "Next number", "Next number", "Next black hole");
        AddStar(Core, StarStateEnum.StarCore);
        AddStar(Remnant, StarStateEnum.SupernovaRemnant);
        // Has to follow the remnant's AddStar, since the planets name that star as their parent.
        Settle();
        signalBus.Fire(GameECSViewSignal.For(LayerTypeEnum.Space));
        await waits.Seconds(2.5f, scenes.Root.Lifetime);
        signalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = Remnant });
        await waits.Seconds(3, scenes.Root.Lifetime);
        // Set after the last wait, so that no window is requested before the view signals have had
        // their seconds.
        HasBegun = true;
    });

    private void Earn()
    {
        signalBus.Fire(new ExperienceSignal { Experience = 90_000 });
        Press("10k of each");
        signalBus.Fire(ResourcesSignal.Add(Wallet));
    }

    private void Build()
    {
        // The two gravity fields nearest to the origin get a graviton. The third gets none, and
        // the window for automating a field relies on that.
        foreach (var field in GravityFields.Take(2).Concat(GluonFields.Take(1))) automation.Place(StructureTypeEnum.Graviton, field);
        automation.Place(StructureTypeEnum.ConveyorBelt, GravityFields[0]);
        foreach (var blueprint in Blueprints) signalBus.Fire(new BlueprintUnlockSignal(blueprint));
        // Takes the first group, its first expedition and the first duration of that one; an empty
        // table would throw.
        var (group, offered) = expeditions.Expeditions.First();
        signalBus.Fire(new BeginExpeditionSignal
        {
            ExpeditionGroup = group,
            ExpeditionType = offered[0].ExpeditionType,
            ExpeditionTime = offered[0].ExpeditionTimes.First().Key,
        });
    }

    /// <summary>
    /// Builds a star through the game's signal, then overwrites its state in the save. The core
    /// stands at z -900 and the remnant at 900, so they don't share a place.
    /// </summary>
    private void AddStar(string uid, StarStateEnum state)
    {
        signalBus.Fire(new StructureBuildSignal
        {
            UID = uid, ParentUID = Sector, OtherRelationUID = Region, StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = StructureTypeEnum.StarPopulationIII, WorldPosition = new Vector3(900, 0, uid == Core ? -900 : 900),
        });
        // The signal must have stored the star by the time Fire returns, because a missing star
        // would fail on the next line.
        var star = stars.GetDataFromSave(uid)!;
        star.CurrentStarState = state;
        star.SupernovaRemnantType = StructureTypeEnum.WhiteDwarf;
    }

    /// <summary>One planet is inhabited, one works and one is being built.</summary>
    private void Settle()
    {
        signalBus.Fire(new CreateFirstPlanetSlotSignal { ParentUID = Remnant });
        foreach (var type in (StructureTypeEnum[])[StructureTypeEnum.PlanetRocky1, StructureTypeEnum.PlanetGas1, StructureTypeEnum.PlanetRocky2])
        {
            // The last entry is the free place, so it is looked up again on each pass; a UID kept
            // from the previous pass would name a planet already created.
            var uid = Planets[^1].UID;
            signalBus.Fire(new CreatePlanetSignal { UID = uid, StructureType = type });
            // PlanetRocky2 gets no speed-up, which leaves it as the one under construction.
            if (type != StructureTypeEnum.PlanetRocky2) signalBus.Fire(new SpeedUpTimeSignal { Guid = uid, Id = CompletedActionTypeEnum.PlanetBuild });
        }

        signalBus.Fire(new CreateCivilizationSignal
        {
            UID = Planets[0].UID,
            ParentUID = Remnant,
            CivilizationType = CivilizationTypeEnum.SulfuricThermobionts,
        });
    }

    /// <summary>
    /// Sorting by distance from the origin fixes which field an index means; WindowOpenings picks
    /// fields by number.
    /// </summary>
    private List<HotSpotData> FieldsOf(HotSpotFieldTypeEnum type) =>
        [.. fields.GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).Where(field => field.FieldType == type).OrderBy(static field => field.WorldPosition.Length())];

    private void Press(params ReadOnlySpan<string> buttons)
    {
        // The text has to match exactly, and First throws when no action has it. A repeated text
        // runs its action again.
        foreach (var button in buttons) debug.First(action => action.Text == button).Run();
    }
}
