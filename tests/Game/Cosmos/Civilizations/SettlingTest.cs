using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class SettlingTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData(CivilizationTypeEnum.AmmoniaSwarmers, StructureTypeEnum.PlanetGas1, 0, 0, "You need from 2 to 5 | You have 1 ", false)]
    [InlineData(CivilizationTypeEnum.AmmoniaSwarmers, StructureTypeEnum.PlanetGas1, 0, 1, "You need from 2 to 5 | You have 2 ", true)]
    [InlineData(CivilizationTypeEnum.MethanogenicArchaea, StructureTypeEnum.PlanetGas2, 0, 0, "You need Planet Gas | You have Planet Gas", true)]
    [InlineData(CivilizationTypeEnum.Ferrumcrafters, StructureTypeEnum.PlanetRocky2, 0, 0, "You need Ferrum Core Planet | You have Basalt Ridge Planet", false)]
    [InlineData(CivilizationTypeEnum.NitrateMicrophages, StructureTypeEnum.PlanetRocky2, 1, 0, "You need Super-Earth | You have Super-Earth", true)]
    [InlineData(CivilizationTypeEnum.PhosphoBacteria, StructureTypeEnum.PlanetRocky2, 0, 0, "You need Neutron Star | You have White Dwarf", false)]
    [InlineData(CivilizationTypeEnum.SulfuricThermobionts, StructureTypeEnum.PlanetRocky2, 0, 0, "You need at least 9 | You have LEVEL", false)]
    public void Each_kind_has_wishes_of_its_own(CivilizationTypeEnum kind, StructureTypeEnum type, int category, int orbit, string text, bool isMet)
    {
        for (var i = 0; i < orbit; i++) _player.Build();
        var planet = _player.Build(type, category);
        var wishes = Game.Get<CivilizationConditions>().Find(Game.Get<CivilizationsSO>().Civilizations[kind], planet);
        text = text.Replace("LEVEL", $"{Game.Get<ExperienceManager>().CurrentPlayerLevel}", StringComparison.Ordinal);
        Assert.Equal((text, isMet), wishes.Select(static wish => (wish.Description, wish.IsMet)).First());
    }

    [Fact]
    public void Each_type_of_planet_names_the_pickiest_new_people_that_would_live_there()
    {
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        Assert.Equal(
            (CivilizationTypeEnum.CalciumBuilders, CivilizationTypeEnum.SelenoSymbionts),
            (Guest(StructureTypeEnum.PlanetWater4), Guest(StructureTypeEnum.PlanetRocky4)));
        Civilizations.GetDataFromSave().Add(new CivilizationData { UID = "home", CivilizationType = CivilizationTypeEnum.CalciumBuilders });
        Assert.Equal(CivilizationTypeEnum.SodiumHalobionts, Guest(StructureTypeEnum.PlanetWater4));
        Assert.DoesNotContain(StructureTypeEnum.PlanetIce1, Game.Get<HomelessPeoples>().FindGuests(_player.Slot!).Keys); // Only those who live anywhere.

        CivilizationTypeEnum Guest(StructureTypeEnum type)
        {
            var guest = Game.Get<HomelessPeoples>().FindGuests(_player.Slot!)[type];
            return Game.Get<CivilizationsSO>().Civilizations.Single(kind => kind.Value == guest).Key;
        }
    }

    [Fact]
    public void The_player_pays_for_one_civilization_on_a_planet()
    {
        var planet = _player.Finish();
        Game.Fire(new ExperienceSignal { Experience = 20_000 });
        Game.Pay(H2S, 20);
        Game.Pay(StarCore, 200);
        Game.Pay(Hydrogen, 1100);
        Game.Tick();
        var window = _player.Open(new CivilizationConfigurationWindowSignal { PlanetUID = planet.UID });
        _player.Press(window.Find<Button>("Button"));
        Game.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = CivilizationTypeEnum.AmmoniaSwarmers });
        // The hydrogen is for the first cycle.
        Assert.Equal((0, 100), (Game.Owned(H2S), Game.Owned(Hydrogen)));
        var found = Assert.Single(Civilizations.GetDataFromSave());
        Assert.Equal((planet.UID, PlayerAtRemnant.Star, CivilizationTypeEnum.SulfuricThermobionts), (found.UID, found.ParentUID, found.CivilizationType));
        Assert.Equal(planet.UID, Assert.Single(Civilizations.GetCycles()).UID);
    }

    [Fact]
    public void A_new_people_stands_in_the_picture_and_the_others_say_which_could_live_there_instead()
    {
        var planet = _player.Finish();
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        var kinds = Game.Get<CivilizationsSO>().Civilizations.OrderBy(static kind => kind.Value.Level).ToList();
        var newcomer = kinds.FindLastIndex(kind => Game.Get<CivilizationConditions>().Find(kind.Value, planet).All(static wish => wish.IsMet));
        Assert.InRange(newcomer, 3, kinds.Count);
        foreach (var (kind, settings) in kinds)
        {
            Game.Pay(settings.CivilizationElementDataArray[0].ResourcesUpgrade);
            if (kind != kinds[newcomer].Key) Civilizations.GetDataFromSave().Add(new CivilizationData { UID = $"{kind}", CivilizationType = kind });
        }

        var window = _player.Open(new CivilizationConfigurationWindowSignal { PlanetUID = planet.UID });
        Game.Tick(3);
        var (stranger, known) = (Card(newcomer), Card(0));
        Assert.InRange(stranger.ScreenBox.Centre.X, 0, stranger.Canvas!.ScreenBox.Width);
        Assert.Equal(
            ("Settle", "Settle anyway", $"{kinds[newcomer].Value.Name} could live here instead"),
            (stranger.Find<Button>("Button").Find<Label>("Text").Text, known.Find<Button>("Button").Find<Label>("Text").Text,
                known.Find<Label>("Hint").Text));

        Widget Card(int kind) => window.GetAllInChildren<ChoiceCard>().Select(static card => (Widget)card.Object)
            .Single(card => card.Find<Label>("Name").Text == kinds[kind].Value.Name);
    }

    [Fact]
    public void An_unknown_people_is_shown_first_even_if_the_player_still_lacks_something_for_it()
    {
        var planet = _player.Finish();
        var unmet = Game.Get<UnmetPeoples>();
        var known = Game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.SulfuricThermobionts];
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        Civilizations.GetDataFromSave().Add(new CivilizationData { UID = "elsewhere", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        Game.Pay(known.CivilizationElementDataArray[0].ResourcesUpgrade);
        Assert.True(unmet.CanAnybodyCome(planet));
        Assert.Same(unmet.FindGuest(planet), unmet.FindFirstInSight(planet));
        Assert.NotSame(known, unmet.FindFirstInSight(planet));
    }

    [Fact]
    public void If_no_mission_wants_a_new_people_the_player_first_sees_one_that_would_come_at_once()
    {
        var past = new NewGameSO { ClaimedQuests = BegunStory.QuestsBefore(QuestTypeEnum.quest_research_station) };
        using var game = new PlayedGame(BegunStory.From(past));
        game.Fire(new ExperienceSignal { Experience = 90_000 });
        var kinds = game.Get<CivilizationsSO>().Civilizations;
        var unmet = game.Get<UnmetPeoples>();
        PlanetData[] planets =
        [
            new() { UID = "near", StructureType = StructureTypeEnum.PlanetRocky1, Orbit = 0 },
            new() { UID = "iron", StructureType = kinds[CivilizationTypeEnum.Ferrumcrafters].PlanetType, Orbit = 1 },
        ];
        foreach (var planet in planets)
        {
            planet.CurrentPlanetState = PlanetStateEnum.Production;
            game.Get<PlanetMediator>().GetDataFromSave().Add(planet);
        }

        foreach (var people in (CivilizationTypeEnum[])[CivilizationTypeEnum.SulfuricThermobionts, CivilizationTypeEnum.Ferrumcrafters])
            game.Get<CivilizationManager>().GetDataFromSave().Add(new CivilizationData { UID = $"{people}", CivilizationType = people });
        var ready = kinds[CivilizationTypeEnum.SulfuricThermobionts];
        game.Fire(ResourcesSignal.Add(UnmetPeoples.PriceOf(ready)));
        Assert.Same(planets[0], unmet.FindHome(ready));
        Assert.Same(ready, unmet.FindFirstInSight(planets[1]));
    }

    [Fact]
    public void After_the_last_quest_the_player_needs_a_higher_level_for_each_further_town()
    {
        using var game = new PlayedGame(BegunStory.Told);
        var planet = new PlanetData { UID = "free", StructureType = StructureTypeEnum.PlanetRocky1, CurrentPlanetState = PlanetStateEnum.Production };
        game.Get<PlanetMediator>().GetDataFromSave().Add(planet);
        foreach (var (kind, settings) in game.Get<CivilizationsSO>().Civilizations)
        {
            Found(kind);
            game.Fire(ResourcesSignal.Add(UnmetPeoples.PriceOf(settings)));
        }

        var unmet = game.Get<UnmetPeoples>();
        Assert.Equal((null, false), (unmet.FindNext(), unmet.CanCome(planet)));
        game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        Assert.Equal((planet, true), (unmet.FindNext()?.Home, unmet.CanCome(planet)));
        while (game.Get<CivilizationManager>().GetDataFromSave().Count < 24) Found(CivilizationTypeEnum.Ferrumcrafters);
        Assert.Equal((null, false), (unmet.FindNext(), unmet.CanCome(planet)));

        void Found(CivilizationTypeEnum people) =>
            game.Get<CivilizationManager>().GetDataFromSave().Add(new CivilizationData { UID = "elsewhere", CivilizationType = people });
    }

    [Fact]
    public void A_planet_is_kept_for_a_people_without_another_home()
    {
        var shallow = _player.Finish(StructureTypeEnum.PlanetWater4);
        var any = _player.Finish(StructureTypeEnum.PlanetWater1);
        var kinds = Game.Get<CivilizationsSO>().Civilizations;
        var unmet = Game.Get<UnmetPeoples>();
        var builders = kinds[CivilizationTypeEnum.CalciumBuilders];
        var halobionts = kinds[CivilizationTypeEnum.SodiumHalobionts];
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        foreach (var (kind, settings) in kinds)
        {
            if (settings != builders && settings != halobionts)
                Civilizations.GetDataFromSave().Add(new CivilizationData { UID = $"{kind}", CivilizationType = kind });
        }

        Assert.Equal((builders, halobionts), (unmet.FindGuest(shallow), unmet.FindGuest(any)));
        Game.Pay(halobionts.CivilizationElementDataArray[0].ResourcesUpgrade);
        Assert.Equal((builders, any), (unmet.FindGuest(shallow), unmet.FindHome(halobionts)));
        Assert.Equal([any], unmet.FindOpenHomes().OfStrangers);
        Assert.Equal(("Calcium Builders could live here instead", ""), (unmet.TellLoss(halobionts, shallow), unmet.TellLoss(halobionts, any)));
    }

    [Fact]
    public void Star_cores_are_saved_for_a_people_that_waits_for_nothing_else()
    {
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        Game.Pay(StarCore, 113);
        Game.Pay(Nucleon, 100_000);
        var spare = Game.Get<SpareResources>();
        var planet = new Dictionary<ResourceTypeEnum, int> { [Nucleon] = 8000, [StarCore] = 20 };
        Assert.Equal("", spare.TellSaved(planet));
        Game.Pay(CH4, 25);
        Assert.Equal("You are saving star cores for the Methanogenic Archaea", spare.TellSaved(planet));
        Assert.Equal("", spare.TellSaved(planet, MissionTypeEnum.CreateCivilization)); // Whoever comes first may have them.
        Game.Pay(StarCore, 57);
        Assert.Equal("", spare.TellSaved(planet));
    }

    [Fact]
    public void While_a_machine_makes_what_a_people_asks_for_the_player_sees_that_people_first()
    {
        var planet = _player.Finish(StructureTypeEnum.PlanetWater1);
        var unmet = Game.Get<UnmetPeoples>();
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        Game.Pay(StarCore, 200);
        Game.Build(StructureTypeEnum.MixerStructure);
        var salt = Game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.NaCl)!;
        Assert.Null(unmet.FindNext());
        Game.Pay(salt.CostOf(30));
        Game.Do(() => Assert.True(Game.Get<MixerManager>().TryStart(salt, 30)));
        var people = Game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.SodiumHalobionts];
        Assert.Equal((people, people), (unmet.FindNext()?.Kind, unmet.FindGuest(planet)));
    }

    [Fact]
    public void The_pickiest_people_chooses_its_kind_of_planet_first()
    {
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        Civilizations.GetDataFromSave().Add(new CivilizationData { UID = "home", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        var kinds = Game.Get<CivilizationsSO>().Civilizations;
        var homes = Game.Get<HomelessPeoples>().FindHomes(_player.Slot!);
        Assert.Equal(kinds[CivilizationTypeEnum.Ferrumcrafters], homes[StructureTypeEnum.PlanetRocky1]);
        Assert.Contains(kinds[CivilizationTypeEnum.SiliconBiofilms], homes.Values);
    }

    [Fact]
    public void The_player_hears_what_peoples_want_and_then_how_to_settle_those_that_would_come()
    {
        var planet = _player.Finish();
        var lessons = Game.Get<TutorialManager>();
        Game.Fire(new ExperienceSignal { Experience = 20_000 });
        Game.Pay(H2S, 20);
        Game.Pay(StarCore, 200);
        Game.Pay(Hydrogen, 1100);
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.CivilizationConfigurationTutorial));
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.CivilizationConfigurationBuildTutorial));
        Open();
        Game.Fire(new CloseAllWindowsSignal());
        Assert.False(lessons.IsTutorialStarted); // If the player closes the window at once, the lesson comes again next time.
        Open();
        while (!lessons.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationTutorial)) Game.Fire(new GoToNextStepSignal());
        Game.Tick(2);
        Assert.Equal((true, TutorialTypeEnum.CivilizationConfigurationBuildTutorial), (lessons.IsTutorialStarted, lessons.CurrentTutorial));

        void Open()
        {
            _player.Open(new CivilizationConfigurationWindowSignal { PlanetUID = planet.UID });
            Assert.Equal((true, TutorialTypeEnum.CivilizationConfigurationTutorial), (lessons.IsTutorialStarted, lessons.CurrentTutorial));
        }
    }

    [Fact]
    public void Lessons_point_at_the_people_that_the_player_sees_first()
    {
        var planet = _player.Finish(StructureTypeEnum.PlanetRocky2);
        var lessons = Game.Get<TutorialManager>();
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        Game.Pay(SiO2, 30);
        Game.Pay(StarCore, 200);
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.CivilizationConfigurationTutorial));
        var window = _player.Open(new CivilizationConfigurationWindowSignal { PlanetUID = planet.UID });
        while (Game.Get<HighlightModel>().Target is null) Game.Tick();
        var explained = (Widget)Game.Get<HighlightModel>().Target!.Parent!;
        Assert.Equal("Silicon Biofilms", explained.Find<Label>("Name").Text);
        Assert.True(window.Find<Widget>("Cards").ScreenBox.Contains(explained.ScreenBox.Centre));
    }

    [Fact]
    public void The_player_is_told_one_step_after_another_what_brings_a_people()
    {
        var planet = _player.Finish(StructureTypeEnum.PlanetRocky2);
        var crafters = Game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.Ferrumcrafters];
        string Next() => Game.Get<SettlingAdvice>().Find(crafters, planet).Text;
        Assert.Equal("They will hear of you at level 13", Next());
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        Assert.Equal("Build the planet Ferrum Core", Next());
        var home = _player.Finish();
        Assert.Equal($"Build the DirizoZud first. They would live on {_player.Planets.GetFullName(home)}", Next());
        planet = home;
        Game.Build(StructureTypeEnum.MixerStructure);
        Assert.Equal("Build the Research station first", Next());
        Game.Build(StructureTypeEnum.ResearchStationStructure);
        Assert.Equal("Research iron sulfide first", Next());
        Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.FeS));
        Assert.Equal("Make iron sulfide in the DirizoZud", Next());
        var mixer = Game.Get<Machines>()[StructureTypeEnum.MixerStructure];
        Make(BlueprintTypeEnum.H2S);
        Assert.StartsWith("DirizoZud is busy for ", Next(), StringComparison.Ordinal);
        Game.Fire(new SpeedUpTimeSignal { Guid = $"{mixer.Structure}", Id = mixer.Timer });
        Make(BlueprintTypeEnum.FeS);
        Assert.StartsWith("DirizoZud is done in ", Next(), StringComparison.Ordinal);
        Game.Pay(crafters.CivilizationElementDataArray[0].ResourcesUpgrade);
        Assert.Equal("", Next());

        void Make(BlueprintTypeEnum product)
        {
            var recipe = Game.Get<BlueprintManager>().GetBlueprintSO(product)!;
            Game.Pay(mixer.CostOf(recipe, 1));
            Game.Do(() => Assert.True(mixer.TryStart(recipe)));
        }
    }

    [Theory]
    [InlineData(8, null)]
    [InlineData(9, "\"Settle ten planets\" pays some")]
    public void Rewards_for_new_peoples_are_not_advised_as_a_way_to_pay_them(int met, string? offer)
    {
        var mission = Game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest015Mission02)!;
        var quest = Game.Get<QuestMediator>().GetQuests().Single(quest => quest.MissionDataList.Contains(mission));
        quest.Locked = false;
        quest.Claimed = false;
        mission.IsClaimed = false;
        mission.StagesClaimed = 2;
        mission.CurrentTargetMissionValue = met;
        Assert.Equal(offer, Game.Get<ShortageAdvice>().TellOffer(StarCore));
    }

    [Fact]
    public void The_way_to_a_planet_leads_to_where_it_is_now()
    {
        var planet = _player.Finish();
        Game.Fire(new ExperienceSignal { Experience = 20_000 });
        Game.Play(30);
        var place = Game.Get<PlanetMediator>().GetCurrentPlanetPosition(planet.UID)!.Value;
        Assert.Contains(Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CreateCivilization)), goal => Vector3.Distance(goal.Place, place) < 1);
    }
}
