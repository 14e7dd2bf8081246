using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class CivilizationTest : IDisposable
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
    public void The_player_pays_for_one_civilization_on_a_planet()
    {
        var planet = _player.Finish();
        Game.Fire(new ExperienceSignal { Experience = 20_000 });
        Game.Pay(H2S, 20);
        Game.Pay(StarCore, 200);
        Game.Pay(Hydrogen, 1100);
        Game.Tick();
        var window = _player.Open(new CivilizationConfigurationWindowSignal { WindowType = WindowTypeEnum.CivilizationConfiguration, PlanetUID = planet.UID });
        _player.Press(window.Find<Button>("Button"));
        Game.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = CivilizationTypeEnum.AmmoniaSwarmers });
        // The hydrogen is for the first cycle.
        Assert.Equal((0, 100), (Game.Owned(H2S), Game.Owned(Hydrogen)));
        var found = Assert.Single(Civilizations.GetDataFromSave());
        Assert.Equal((planet.UID, PlayerAtRemnant.Star, CivilizationTypeEnum.SulfuricThermobionts), (found.UID, found.ParentUID, found.CivilizationType));
        Assert.Equal(planet.UID, Assert.Single(Civilizations.GetCycles()).UID);
    }

    [Theory]
    [InlineData(QuestTypeEnum.quest_primordial_civilization, Nucleon)] // For an equation.
    [InlineData(QuestTypeEnum.quest_research_station, Iron)] // For a building.
    public void Nobody_is_led_to_a_delivery_that_takes_what_the_next_mission_costs(QuestTypeEnum quest, ResourceTypeEnum resource)
    {
        using var game = new PlayedGame(new TestBindings(bind =>
            bind.Given(new NewGameSO { ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>().Where(other => other < quest)] })));
        var peoples = game.Get<CivilizationManager>();
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.ResearchStationStructure));
        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        var people = peoples.GetDataFromSave()[0];
        game.Pay(resource, peoples.FindOrders(people).Where(order => order.DeliveryResourceType == resource).Min(static order => order.Value));
        Assert.False(peoples.AwaitsDelivery(people));
        game.Pay(resource, (int)game.Get<Savings>().Of(resource));
        Assert.True(peoples.AwaitsDelivery(people));
        Assert.False(peoples.AwaitsDelivery(people, Tachyon));
    }

    [Fact]
    public void Whoever_is_new_stands_in_the_picture_and_the_others_say_that_they_are_known()
    {
        var planet = _player.Finish();
        Game.Fire(new ExperienceSignal { Experience = 90_000_000 });
        var kinds = Game.Get<CivilizationsSO>().Civilizations.OrderBy(static kind => kind.Value.Level).ToList();
        var newcomer = kinds.FindLastIndex(kind => Game.Get<CivilizationConditions>().Find(kind.Value, planet).All(static wish => wish.IsMet));
        Assert.InRange(newcomer, 3, kinds.Count);
        foreach (var (kind, settings) in kinds)
        {
            foreach (var (resource, amount) in settings.CivilizationElementDataArray[0].ResourcesUpgrade) Game.Pay(resource, amount);
            if (kind != kinds[newcomer].Key) Civilizations.GetDataFromSave().Add(new CivilizationData { UID = $"{kind}", CivilizationType = kind });
        }

        var window = _player.Open(new CivilizationConfigurationWindowSignal { WindowType = WindowTypeEnum.CivilizationConfiguration, PlanetUID = planet.UID });
        Game.Tick(3);
        var cards = window.GetAllInChildren<ChoiceCard>().Select(static card => (Widget)card.Object).ToList();
        var screen = cards[newcomer].Canvas!.ScreenBox;
        Assert.InRange(cards[newcomer].ScreenBox.Centre.X, 0, screen.Width);
        Assert.Equal(
            ("Settle", "Settle again"),
            (cards[newcomer].Find<Button>("Button").Find<Label>("Text").Text, cards[0].Find<Button>("Button").Find<Label>("Text").Text));
    }

    [Fact]
    public void He_hears_what_they_want_and_then_how_to_settle_those_who_would_come()
    {
        var (planet, lessons) = (_player.Finish(), Game.Get<TutorialManager>());
        Game.Fire(new ExperienceSignal { Experience = 20_000 });
        Game.Pay(H2S, 20);
        Game.Pay(StarCore, 200);
        Game.Pay(Hydrogen, 1100);
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.CivilizationConfigurationTutorial));
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.CivilizationConfigurationBuildTutorial));
        Open();
        Game.Fire(new CloseAllWindowsSignal());
        Assert.False(lessons.IsTutorialStarted); // Who closes the window at once hears it next time.
        Open();
        while (!lessons.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationTutorial)) Game.Fire(new GoToNextStepSignal());
        Game.Tick(2);
        Assert.Equal((true, TutorialTypeEnum.CivilizationConfigurationBuildTutorial), (lessons.IsTutorialStarted, lessons.CurrentTutorial));

        void Open()
        {
            _player.Open(new CivilizationConfigurationWindowSignal { WindowType = WindowTypeEnum.CivilizationConfiguration, PlanetUID = planet.UID });
            Assert.Equal((true, TutorialTypeEnum.CivilizationConfigurationTutorial), (lessons.IsTutorialStarted, lessons.CurrentTutorial));
        }
    }

    [Fact]
    public void What_a_civilization_needs_has_a_tab_beside_what_it_brings()
    {
        var planet = Settle();
        var window = _player.Open(new PlanetProductionWindowSignal { WindowType = WindowTypeEnum.PlanetProductionWindow, UID = planet.UID });
        var cycle = Assert.Single(Civilizations.GetCycles());
        Assert.Equal(cycle.Yield.Keys, Shown());

        window.GetInChildren<TabBar>()!.Select(1);
        Assert.Equal(cycle.Cost.Keys, Shown());

        // The planet comes first where it has a part.
        IEnumerable<ResourceTypeEnum> Shown() => window.GetAllInChildren<Section>()
            .Last(static section => section.Object.ActiveInTree).Rows.Rows.Select(static row => row.Get<IconTextBox>()!.ResourceType);
    }

    [Fact]
    public void A_town_grows_with_each_delivery_and_never_shrinks()
    {
        var planet = Settle();
        float Growth() => Game.Get<TownStages>().GrowthOf(Civilizations.GetDataFromSave(planet.UID)!);
        var first = Growth();
        Game.Pay(Iron, 200);
        Game.Do(() => Civilizations.Deliver(planet.UID, 1));
        var later = Growth();
        Game.Fire(new SpeedUpTimeSignal { Guid = CivilizationManager.TaskTimer(planet.UID, 1), Id = CompletedActionTypeEnum.CivilizationBasicTask });
        _player.Restart();
        Assert.Equal((true, later), (later > first, Growth()));
    }

    [Fact]
    public void A_town_waits_with_its_feast_until_the_player_sees_it()
    {
        var (planet, feast) = (Settle(), Game.Get<Celebrations>().Feast);
        Game.Play(6);
        var window = new CivilizationDetailsWindowSignal { WindowType = WindowTypeEnum.CivilizationDetailsWindow, UID = planet.UID };
        Game.Pay(Iron, 200);
        _player.Open(window);
        Game.Do(() => Civilizations.Deliver(planet.UID, 1));
        Game.Play(2);
        Assert.True(feast.SecondsAt(planet.UID) > FireworksPainter.Seconds);
        Game.Fire(new CloseAllWindowsSignal());
        Game.Tick();
        Assert.InRange(feast.SecondsAt(planet.UID)!.Value, 0, 0.1f);
        var growth = Game.Get<TownStages>().GrowthOf(Civilizations.GetDataFromSave(planet.UID)!);
        Assert.True(feast.GrowthOf(planet.UID, growth) < growth);
        Game.Play(3);
        Assert.Equal(growth, feast.GrowthOf(planet.UID, growth));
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
        Assert.Equal($"They would rather live on {_player.Planets.GetFullName(home)}", Next());
        planet = home;
        Assert.Equal("Research Iron sulfide first", Next());
        Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.FeS));
        Assert.Equal("Make Iron sulfide in the DirizoZud", Next());
        foreach (var (resource, amount) in crafters.CivilizationElementDataArray[0].ResourcesUpgrade) Game.Pay(resource, amount);
        Assert.Equal("", Next());
    }

    [Fact]
    public void A_delivery_is_taken_and_paid_once_until_it_is_asked_for_again()
    {
        var planet = Settle();
        Game.Pay(Iron, 200);
        Game.Do(() => Civilizations.Deliver(planet.UID, 1));
        Game.Do(() => Civilizations.Deliver(planet.UID, 1));
        Game.Do(() => Civilizations.Deliver(planet.UID, 2));
        Assert.Equal((40, 240, 0), (Game.Owned(Iron), Game.Owned(Sulfur), Game.Owned(Quark)));

        _player.Restart();
        Game.Pay(Iron, 200);
        Game.Do(() => Civilizations.Deliver(planet.UID, 1));
        Assert.Equal(240, Game.Owned(Iron));
        Game.Fire(new SpeedUpTimeSignal { Guid = CivilizationManager.TaskTimer(planet.UID, 1), Id = CompletedActionTypeEnum.CivilizationBasicTask });
        Game.Do(() => Civilizations.Deliver(planet.UID, 1));
        Assert.Equal(80, Game.Owned(Iron));
    }

    [Fact]
    public void What_is_asked_for_again_comes_with_a_new_story()
    {
        var planet = Settle();
        Game.Pay(Iron, 400);
        var wishes = new List<string>();
        for (var visit = 0; visit < 2; visit++)
        {
            wishes.Add(Words().Title);
            Game.Do(() => Civilizations.Deliver(planet.UID, 1));
            Assert.Equal(wishes[^1], Words().Title);
            Game.Fire(new SpeedUpTimeSignal { Guid = CivilizationManager.TaskTimer(planet.UID, 1), Id = CompletedActionTypeEnum.CivilizationBasicTask });
            _player.Restart();
        }

        Assert.Equal(3, wishes.Append(Words().Title).Distinct().Count());
        Game.Fire(new CreateCivilizationSignal { UID = "relatives", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        Assert.NotEqual(wishes[0], Words("relatives").Title);

        CivilizationWish Words(string? uid = null)
        {
            var people = Civilizations.GetDataFromSave(uid ?? planet.UID)!;
            return Civilizations.WordsFor(people, Civilizations.GetLevel(people)!.CivilizationBasicTasksSO[1], 1);
        }
    }

    [Fact]
    public void What_can_be_delivered_is_in_sight_however_the_last_list_was_left()
    {
        var planet = Settle();
        Game.Pay(Iron, 200);
        for (var visit = 0; visit < 2; visit++)
        {
            var window = _player.Open(new CivilizationDetailsWindowSignal
            {
                WindowType = WindowTypeEnum.CivilizationDetailsWindow,
                State = true,
                UID = planet.UID,
            });
            Game.Tick(2);
            var tasks = window.GetAllInChildren<RequiredCivilizationTaskPrefabController>().Select(static row => (Widget)row.Object).ToList();
            var list = window.Find<ScrollView>("Tasks");
            Assert.True(tasks[0].ScreenBox.Y >= list.ScreenBox.Y && tasks[0].Find<Button>("ClaimButton").Interactable);
            Game.Do(() => list.ScrollTo(tasks[^1], glides: false));
            Game.Fire(new CloseAllWindowsSignal());
        }
    }

    [Fact]
    public void The_player_is_led_to_whom_he_can_bring_something()
    {
        var planet = Settle();
        var place = Game.Get<PlanetMediator>().GetCurrentPlanetPosition(planet.UID);
        Assert.DoesNotContain(Game.Get<SpaceGoals>().FindWaiting(), static goal => goal.Name == "Delivery");
        Game.Pay(Iron, 200);
        Game.Tick();
        Assert.Contains(Game.Get<SpaceGoals>().FindWaiting(), goal => goal.Name == "Delivery" && Vector3.Distance(goal.Place, place!.Value) < 1);
        Game.Do(() => Civilizations.Deliver(planet.UID, 1));
        Assert.DoesNotContain(Game.Get<SpaceGoals>().FindWaiting(), static goal => goal.Name == "Delivery");
    }

    [Fact]
    public void The_player_is_taken_from_the_sector_down_to_a_town()
    {
        var planet = Settle();
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Game.Do(() => Game.Get<WayToPlanet>().Take(planet));
        Game.Play(15);
        Assert.Equal(planet.UID, Game.Get<PlayerFollowPlanetSystem>().PlanetUID);
    }

    [Fact]
    public void The_way_to_a_planet_leads_to_where_it_is_now()
    {
        var planet = _player.Finish();
        Game.Fire(new ExperienceSignal { Experience = 20_000 });
        Game.Play(30);
        var place = Game.Get<PlanetMediator>().GetCurrentPlanetPosition(planet.UID)!.Value;
        Assert.Contains(Game.Get<SpaceGoals>().FindFor(MissionTypeEnum.CreateCivilization), goal => Vector3.Distance(goal.Place, place) < 1);
    }

    [Fact]
    public void A_solar_system_without_planets_is_shown_while_civilizations_live_elsewhere()
    {
        Settle();
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = "another" });
        Game.Play(3);
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        _player.Enter();
        Assert.NotNull(Game.Get<PlanetMediator>().GetCurrentPlanetPosition(_player.Slot!.UID));
    }

    private PlanetData Settle()
    {
        var planet = _player.Finish();
        Game.Fire(new CreateCivilizationSignal
        {
            UID = planet.UID,
            ParentUID = planet.ParentUID,
            CivilizationType = CivilizationTypeEnum.SulfuricThermobionts,
        });
        return planet;
    }
}
