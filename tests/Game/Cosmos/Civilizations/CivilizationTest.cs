using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class CivilizationTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_second_tab_shows_what_a_civilization_needs()
    {
        var planet = _player.Settle();
        var window = _player.Open(new PlanetProductionWindowSignal { UID = planet.UID });
        var cycle = Assert.Single(Civilizations.GetCycles());
        Assert.Equal(cycle.Yield.Keys, Shown());

        window.GetInChildren<TabBar>()!.Select(1);
        Assert.Equal(cycle.Cost.Keys, Shown());

        // The section of the planet itself comes first, if there is one.
        IEnumerable<ResourceTypeEnum> Shown() => window.GetAllInChildren<Section>()
            .Last(static section => section.Object.ActiveInTree).Rows.Rows.Select(static row => row.Get<IconTextBox>()!.ResourceType);
    }

    [Fact]
    public void A_town_grows_with_each_delivery_and_never_shrinks()
    {
        var planet = _player.Settle();
        float Growth() => Game.Get<TownStages>().GrowthOf(Civilizations.GetDataFromSave(planet.UID)!);
        var first = Growth();
        Game.Pay(Iron, 2_000);
        Game.Do(() => Game.Get<TownWishes>().Grant(planet.UID, 1));
        var later = Growth();
        Game.Fire(new SpeedUpTimeSignal { Guid = CivilizationManager.TaskTimer(planet.UID, 1), Id = CompletedActionTypeEnum.CivilizationBasicTask });
        _player.Restart();
        Assert.Equal((true, later), (later > first, Growth()));
    }

    [Theory]
    [InlineData(2, 0, "")]
    [InlineData(2, 1, "a village")]
    [InlineData(2, 5, "a town")]
    [InlineData(1000, 5, "")]
    public void The_player_reads_what_the_wishes_that_they_can_grant_make_of_a_town(int before, int deliveries, string grown) =>
        Assert.Equal(grown, Game.Get<TownStages>().TellGrown(new CivilizationData { DeliveryCount = before }, deliveries));

    [Fact]
    public void A_town_brings_more_with_each_stage_for_the_same_cost()
    {
        var planet = _player.Settle();
        var camp = Assert.Single(Civilizations.GetCycles());
        Game.Pay(Iron, 2_000);
        Game.Do(() => Game.Get<TownWishes>().Grant(planet.UID, 1));
        var hamlet = Assert.Single(Civilizations.GetCycles());
        Assert.Equal((camp.Cost, camp.Yield[Quark] * 11 / 10), (hamlet.Cost, hamlet.Yield[Quark]));
        Assert.Equal(camp.Yield, Game.Get<CivilizationsSO>().Civilizations[Civilizations.GetDataFromSave(planet.UID)!.CivilizationType]
            .CivilizationElementDataArray[0].ResourcesProduction);
    }

    [Fact]
    public void A_city_also_makes_what_it_gave_to_the_player()
    {
        var town = _player.FoundTown();
        Assert.DoesNotContain(Sulfur34, Assert.Single(Civilizations.GetCycles()).Yield.Keys);
        town.DeliveryCount = Game.Get<TownStages>()[4].Deliveries;
        Assert.Contains(Sulfur34, Game.Get<TownStages>().GiftOf(town).Keys);
        var city = Assert.Single(Civilizations.GetCycles()).Yield[Sulfur34];
        town.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries;
        Assert.InRange(Assert.Single(Civilizations.GetCycles()).Yield[Sulfur34], city + 1, 10);
    }

    [Fact]
    public void A_town_waits_with_its_feast_until_the_player_sees_it()
    {
        var planet = _player.Settle();
        var feast = Game.Get<Celebrations>().Feast;
        Game.Play(6);
        var window = new CivilizationDetailsWindowSignal { UID = planet.UID };
        Game.Pay(Iron, 2_000);
        _player.Open(window);
        Game.Do(() => Game.Get<TownWishes>().Grant(planet.UID, 1));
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
    public void A_player_who_comes_to_an_empty_planet_sees_it_before_they_choose_a_people()
    {
        var planet = _player.Finish();
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        var questions = Game.Listen<CivilizationConfigurationWindowSignal>();
        Game.Do(() => Game.Get<WayToPlanet>().Visit(planet));
        Game.PlayUntil(() => Game.Get<PlayerFollowPlanetSystem>().IsLookingCloser);
        Assert.Empty(questions);
        Game.PlayUntil(() => questions.Count > 0);
        Assert.False(Game.Get<PlayerFollowPlanetSystem>().IsLookingCloser);
    }

    [Theory]
    [InlineData(StructureTypeEnum.PlanetRocky1, 0)]
    [InlineData(StructureTypeEnum.PlanetGas1, 1)]
    public void The_highest_tower_is_in_the_picture_when_a_town_becomes_a_metropolis(StructureTypeEnum type, int category)
    {
        const float Tower = 2.4f;
        var planet = _player.Finish(type, category);
        _player.FlyTo(_player.PlaceOf(planet.UID));
        Game.Fire(new CreateCivilizationSignal { UID = planet.UID, CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        Game.Play(8);
        var town = Civilizations.GetDataFromSave(planet.UID)!;
        town.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries - 1;
        Game.PayGoodsFor(town);
        Game.Do(() => Game.Get<TownWishes>().Grant(planet.UID, 1));
        Game.Play(3);
        Assert.True(Game.Get<Celebrations>().IsSpectacle(planet.UID));
        var top = _player.PlaceOf(planet.UID) + new Vector3(0, Tower * _player.Planets.GetCategory(planet)!.Radius, 0);
        Assert.InRange(Game.Get<Stage>().Main!.View.ToScreen(top).Y, 0, 200);
    }

    [Fact]
    public void The_player_is_taken_from_the_sector_down_to_a_town()
    {
        var planet = _player.Settle();
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Game.Do(() => Game.Get<WayToPlanet>().Take(planet));
        Game.Play(15);
        Assert.Equal(planet.UID, Game.Get<PlayerFollowPlanetSystem>().PlanetUID);

        // If the player is already there, the window opens.
        Game.Load(SceneTypeEnum.UI);
        Game.Do(() => Game.Get<WayToPlanet>().Take(planet));
        Game.Tick(2);
        Assert.True(Game.FindWindow(WindowTypeEnum.CivilizationDetailsWindow).IsOpen);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void The_guided_way_to_a_planet_ends_in_its_window_unless_the_player_steers(bool hasTown, bool steers)
    {
        var planet = hasTown ? _player.Settle() : _player.Finish();
        var window = hasTown ? WindowTypeEnum.CivilizationDetailsWindow : WindowTypeEnum.CivilizationConfiguration;
        Game.Load(SceneTypeEnum.UI);
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Game.Get<GuidedWay>().LeadTo(Game.Get<SpaceGoalFinder>().FindInSector(WantedPay.Best).First(goal => goal.Planet == planet));
        Game.Do(Game.Get<GuidedFlight>().Begin);
        Game.PlayUntil(() => Game.Get<SolarSystemController>().ShownStar?.StarUID == planet.ParentUID);
        if (steers) Game.Do(() => Game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(CameraModel.FullStick, 0)));
        Game.Play(12);
        Assert.Equal(!steers, Game.FindWindow(window).IsOpen);
    }

    [Fact]
    public void A_solar_system_without_planets_is_shown_while_civilizations_live_elsewhere()
    {
        _player.Settle();
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = "another" });
        Game.Play(3);
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        _player.Enter();
        Assert.NotNull(Game.Get<PlanetMediator>().GetCurrentPlanetPosition(_player.Slot!.UID));
    }
}
