using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class DeliveryTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData(QuestTypeEnum.quest_research_station, Nucleon)] // For an equation.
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
    public void A_delivery_is_taken_and_paid_once_until_it_is_asked_for_again()
    {
        var planet = _player.Settle();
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

    [Theory]
    [InlineData(200, 0, true)]
    [InlineData(100_000, 10_000, true)]
    [InlineData(1_000, 100_000, false)] // Much of what is rare, for more of what he has plenty of.
    [InlineData(100, 0, false)]
    public void Only_a_trade_that_is_good_for_the_player_is_gold(int iron, int sulfur, bool isGood)
    {
        var planet = _player.Settle();
        Game.Pay(Iron, iron);
        Game.Pay(Sulfur, sulfur);
        Assert.Equal(isGood, Game.Get<GoodTrades>().IsOne(Civilizations.GetLevel(Civilizations.GetDataFromSave(planet.UID)!)!.CivilizationBasicTasksSO[1]));
    }

    [Fact]
    public void What_is_asked_for_again_comes_with_a_new_story()
    {
        var planet = _player.Settle();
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
        var planet = _player.Settle();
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
        var planet = _player.Settle();
        var place = Game.Get<PlanetMediator>().GetCurrentPlanetPosition(planet.UID);
        Assert.DoesNotContain(Game.Get<SpaceGoals>().FindWaiting(), static goal => goal.Name == "Delivery");
        Game.Pay(Iron, 200);
        Game.Tick();
        Assert.Contains(Game.Get<SpaceGoals>().FindWaiting(), goal => goal.Name == "Delivery" && Vector3.Distance(goal.Place, place!.Value) < 1);
        Game.Do(() => Civilizations.Deliver(planet.UID, 1));
        Assert.DoesNotContain(Game.Get<SpaceGoals>().FindWaiting(), static goal => goal.Name == "Delivery");
    }
}
