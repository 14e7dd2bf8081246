/*
 * Checks how a town's wishes are granted, how they come back, and which hints lead the player to
 * the goods for them. Tests put resources into a played game, let TownWishes.Grant take a delivery
 * by town and wish index, and then read stocks, wishes or hint texts. Most share one
 * PlayerAtRemnant, while those that need another point of the story or several peoples start a
 * PlayedGame of their own. A granted wish rests until its timer ends, so tests that grant it again
 * call AskAgain first.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class DeliveryTest : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test and for each row of a theory, so no
    /// stock or town carries over from one to the next.
    /// </summary>
    private readonly PlayerAtRemnant _player = new();

    /// <summary>
    /// Looked up at each use, like the services below it, so that the tests reach whatever game the
    /// player holds after Restart.
    /// </summary>
    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    private TownWishes Wishes => Game.Get<TownWishes>();

    private ReturningWishes Returning => Game.Get<ReturningWishes>();

    public void Dispose() => _player.Dispose();

    /// <summary>
    /// The first payment equals the cheapest open order for the resource, so the order is covered
    /// and must still be refused because nothing would remain for the mission. The second payment
    /// adds as much as Savings reports for that resource, and the same town can then be granted
    /// something. Asking with Tachyon stays false, so the goods paid in don't count for another
    /// resource.
    /// </summary>
    [Theory]
    [InlineData(QuestTypeEnum.quest_research_station, Nucleon)] // Needed for an equation.
    [InlineData(QuestTypeEnum.quest_research_station, Iron)] // Needed for a building.
    public void The_player_is_not_led_to_a_delivery_that_takes_what_the_next_mission_costs(QuestTypeEnum quest, ResourceTypeEnum resource)
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { ClaimedQuests = BegunStory.QuestsBefore(quest) }));
        var peoples = game.Get<CivilizationManager>();
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.ResearchStationStructure));
        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        var people = peoples.GetDataFromSave()[0];
        game.Pay(resource, game.Get<TownWishes>().FindOpen(people).Where(order => order.DeliveryResourceType == resource).Min(static order => order.Value));
        Assert.False(game.Get<TownWishes>().CanGrant(people));
        game.Pay(resource, (int)game.Get<Savings>().Of(resource));
        Assert.True(game.Get<TownWishes>().CanGrant(people));
        Assert.False(game.Get<TownWishes>().CanGrant(people, Tachyon));
    }

    /// <summary>
    /// The stock is 40 more than the price, so a second payment would show as a wrong remainder.
    /// The repeated call for wish 1 and the call for wish 2 must change nothing: 40 iron stay, one
    /// reward of star cores arrives and no quarks do.
    /// </summary>
    [Fact]
    public void A_delivery_is_taken_and_paid_once_until_it_is_asked_for_again()
    {
        var town = _player.FoundTown();
        var first = Order(town.UID);
        var before = Game.Owned(StarCore);
        Game.Pay(Iron, first.Value + 40);
        Game.Do(() => Wishes.Grant(town.UID, 1));
        Game.Do(() => Wishes.Grant(town.UID, 1));
        Game.Do(() => Wishes.Grant(town.UID, 2));
        Assert.Equal((40, before + first.RewardValue, 0), (Game.Owned(Iron), Game.Owned(StarCore), Game.Owned(Quark)));

        // The 40 iron left and the 100,000 paid in give 100,040. An unchanged sum after Grant
        // shows that the stock outlived the restart and that the wish still rests.
        _player.Restart();
        Game.Pay(Iron, 100_000);
        Game.Do(() => Wishes.Grant(town.UID, 1));
        Assert.Equal(100_040, Game.Owned(Iron));
        // Without this the next Grant would be refused like the one before, and the iron would not
        // fall.
        AskAgain(town.UID);
        Game.Do(() => Wishes.Grant(town.UID, 1));
        Assert.True(Game.Owned(Iron) < 100_040);
    }

    [Fact]
    public void A_wish_leads_to_the_machine_that_is_faster_than_the_income()
    {
        var town = _player.Settle(); // They make hydrogen sulfide, but only a little each hour.
        Game.Build(StructureTypeEnum.MixerStructure);
        Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        Game.Pay(Hydrogen, 1_000);
        Game.Pay(Sulfur, 1_000);
        Assert.Equal("Make hydrogen sulfide in the DirizoZud", Game.Get<WishSources>().Find(Civilizations.GetDataFromSave(town.UID)!, H2S, 50)?.Text);
    }

    /// <summary>
    /// The same question gets different answers as the amount and the situation change. For 3,100
    /// electrons the free ones in the shop come first, then a crew once they are claimed. For 10,
    /// and for 10,000,000, the advice is to catch them, so a crew is suggested just for amounts
    /// between.
    /// </summary>
    [Fact]
    public void A_crew_brings_what_would_take_too_many_flights()
    {
        var town = Civilizations.GetDataFromSave(_player.Settle().UID)!;
        Game.Fire(new ExperienceSignal { Experience = 1_000_000 });
        Assert.EndsWith(" electrons are free in the shop", Find(3_100), StringComparison.Ordinal);
        Game.Do(() => Game.Get<ShopWindowFreeStuffController>().Claim(Electron));
        Assert.StartsWith("A crew brings enough in ", Find(3_100), StringComparison.Ordinal);
        Assert.StartsWith("Catch ", Find(10), StringComparison.Ordinal);
        Assert.StartsWith("Catch ", Find(10_000_000), StringComparison.Ordinal);
        // With a crew already under way for 8 hours, the hint for 3,100 names that crew instead of
        // suggesting one, while the hint for 10 stays as it was.
        Game.Fire(new BeginExpeditionSignal
        {
            ExpeditionGroup = ExpeditionGroupTypeEnum.ResourcesExpeditions, ExpeditionType = ExpeditionTypeEnum.ExploreAtomLayer, ExpeditionTime = 8,
        });
        Assert.StartsWith("Your crew brings enough in 8h", Find(3_100), StringComparison.Ordinal);
        Assert.StartsWith("Catch ", Find(10), StringComparison.Ordinal);

        string? Find(double missing) => Game.Get<WishSources>().Find(town, Electron, missing)?.Text;
    }

    [Fact]
    public void A_crew_brings_isotopes_that_no_machine_can_make_yet()
    {
        using var game = new PlayedGame(BegunStory.From(new NewGameSO { ClaimedQuests = BegunStory.QuestsBefore(QuestTypeEnum.quest_research_station) }));
        game.Build(StructureTypeEnum.HadronColliderStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Oxygen16));
        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.Ferrumcrafters });
        // Pays for all that the oxygen-16 blueprint requires, so a lack of those goods can't be
        // the reason that the collider offers no way to iron-56.
        foreach (var part in game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.Oxygen16)!.Requirements.Keys) game.Pay(part, 100_000);
        var town = game.Get<CivilizationManager>().GetDataFromSave("planet")!;
        Assert.Equal("A crew brings enough in 8h", game.Get<WishSources>().Find(town, Iron56, 30)?.Text);
        Assert.DoesNotContain(game.Get<UsefulWork>().Announce(), static work => work.Gain.Contains("then iron-56", StringComparison.Ordinal));
    }

    /// <summary>
    /// Runs five rounds over four stories. In rounds 0 to 2 the next wish is new, and from round 3
    /// on it is a retold one. The fifth order therefore has the title of the first, but the value
    /// and reward of the fourth.
    /// </summary>
    [Fact]
    public void A_repeated_wish_has_a_new_story_and_a_higher_value()
    {
        var town = _player.FoundTown();
        Game.Pay(Iron, 1_000_000);
        var orders = new List<CivilizationBasicTaskSO>();
        for (var visit = 0; visit < 5; visit++)
        {
            orders.Add(Order(town.UID));
            Game.Do(() => Wishes.Grant(town.UID, 1));
            // A wish that has just been granted keeps its title while it rests. The new story
            // comes when it is asked for again.
            Assert.Equal(orders[^1].Title, Order(town.UID).Title);
            Assert.Equal(visit >= 3, Wishes.GetNext(Civilizations.GetDataFromSave(town.UID)!, 1)!.IsRetold);
            AskAgain(town.UID);
            // Restarts after the wish has been asked for again, so the next round reads its story
            // and value from what was saved.
            _player.Restart();
        }

        Assert.Equal(4, orders.DistinctBy(static order => order.Title).Count());
        // OrderBy is stable, so this holds if no value is lower than the one before it. Two equal
        // neighbours would pass as well.
        Assert.Equal(orders.Take(4).OrderBy(static order => order.Value), orders.Take(4));
        Assert.Equal((orders[0].Title, orders[3].Value, orders[3].RewardValue), (orders[4].Title, orders[4].Value, orders[4].RewardValue));
    }

    /// <summary>
    /// The first town has a list of its own and later towns use LaterTowns, which makes Count + 1
    /// lists. The loop runs through that number, so it founds one town more than there are lists.
    /// With two later lists, for example, there are 3 lists and towns 0 to 3. The last one wants
    /// the same resource as the first, but more of it and under a new title.
    /// </summary>
    [Fact]
    public void Towns_of_one_people_wish_for_different_things_until_there_are_many()
    {
        using var game = new PlayedGame();
        var lists = game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.SulfuricThermobionts].CivilizationElementDataArray[0].LaterTowns.Count + 1;
        for (var town = 0; town <= lists; town++)
            game.Fire(new CreateCivilizationSignal { UID = $"{town}", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        var firsts = game.Get<CivilizationManager>().GetDataFromSave().ConvertAll(town => game.Get<TownWishes>().Get(town, 0)!);
        Assert.Equal(lists + 1, firsts.DistinctBy(static wish => wish.Title).Count());
        Assert.Equal((firsts[0].DeliveryResourceType, true), (firsts[^1].DeliveryResourceType, firsts[^1].Value > firsts[0].Value));
    }

    /// <summary>
    /// Compares the first wish of the same people when it comes second and when it comes after ten
    /// others. The title is the same and isn't marked as retold, yet value and reward are higher,
    /// so the price depends on how many towns came before.
    /// </summary>
    [Fact]
    public void A_town_that_comes_after_all_peoples_asks_for_much_from_the_beginning()
    {
        var (early, late) = (FindFirstWish(founded: 1), FindFirstWish(founded: 10));
        Assert.Equal((early.Title, false), (late.Title, late.IsRetold));
        Assert.Equal((true, true), (late.Value > early.Value, late.RewardValue > early.RewardValue));

        static CivilizationBasicTaskSO FindFirstWish(int founded)
        {
            using var game = new PlayedGame();
            // The UID is the number of towns founded so far, which keeps it unique even if the
            // appended people was already among those taken. The town under test is the last in
            // the save.
            foreach (var people in game.Get<CivilizationsSO>().Civilizations.Keys.Take(founded).Append(CivilizationTypeEnum.SulfuricThermobionts))
                game.Fire(new CreateCivilizationSignal { UID = $"{game.Get<CivilizationManager>().GetDataFromSave().Count}", CivilizationType = people });
            return game.Get<TownWishes>().Get(game.Get<CivilizationManager>().GetDataFromSave()[^1], 0)!;
        }
    }

    [Fact]
    public void A_town_whose_wishes_rest_says_when_it_can_grow()
    {
        var town = _player.FoundTown();
        Game.PayEach(1_000_000, H2S, Iron, Hydrogen, Nucleon, Electron);
        // ToList takes the indexes before the first Grant, so that granting can't disturb the
        // sequence while it is read.
        foreach (var (index, _) in Wishes.GetAll(town).Index().ToList()) Game.Do(() => Wishes.Grant(town.UID, index));
        var stages = Game.Get<TownStages>();
        // Setting the count directly leaves one delivery to the stage at index 4. The wait is then
        // the time until the first resting wish returns, so it can't exceed the shortest wish
        // time. The last stage is too far for the wishes in sight, which gives infinity.
        town.DeliveryCount = stages[4].Deliveries - 1;
        var seconds = Returning.SecondsTo(town, stages[4]);
        Assert.InRange(seconds, 1, Wishes.GetAll(town).Min(static wish => wish.Time));
        Assert.StartsWith("1 more wish to a city, possible in ", stages.TellNext(town, seconds), StringComparison.Ordinal);
        Assert.Equal(double.PositiveInfinity, Returning.SecondsTo(town, stages[^1]));
    }

    /// <summary>
    /// The count is set so that as many wishes are missing as the town has, which means that all of
    /// them must be granted again. While goods are plentiful the time is finite.
    /// </summary>
    [Fact]
    public void Goods_for_one_of_two_wishes_promise_no_growth_by_both()
    {
        var town = _player.FoundTown();
        Game.PayGoodsFor(town);
        var wishes = Wishes.GetAll(town).Count();
        for (var index = 0; index < wishes; index++) Game.Do(() => Wishes.Grant(town.UID, index));
        Game.Pay(Quark, -(int)Game.Owned(Quark));
        var metropolis = Game.Get<TownStages>()[^1];
        town.DeliveryCount = metropolis.Deliveries - wishes;
        Assert.True(double.IsFinite(Returning.SecondsTo(town, metropolis)));

        var most = Returning.FindIn(town).Where(static rest => rest.Wish.DeliveryResourceType == Iron).Max(static rest => rest.Wish.Value);
        // Sets the iron stock to the largest resting iron wish, since a negative payment takes
        // away. That covers any one of them but not two together: with wishes of 60 and 40, a
        // stock of 60 pays for either, yet both need 100.
        Game.Pay(Iron, most - (int)Game.Owned(Iron));
        Assert.Equal(double.PositiveInfinity, Returning.SecondsTo(town, metropolis));
    }

    /// <summary>
    /// The first grant raises the town and brings 100 carbon-13. The stock is still 100 after the
    /// second round, so a further delivery doesn't bring the gift again.
    /// </summary>
    [Fact]
    public void A_town_that_becomes_more_than_it_was_gives_the_player_something_once()
    {
        var planet = _player.Settle();
        Game.Pay(Iron, 1_000_000);
        for (var visit = 0; visit < 2; visit++)
        {
            Game.Do(() => Wishes.Grant(planet.UID, 1));
            AskAgain(planet.UID);
            Assert.Equal(100, Game.Owned(Carbon13));
        }
    }

    [Fact]
    public void The_player_is_led_to_a_people_that_they_can_bring_something()
    {
        var town = _player.FoundTown();
        // Read before the tick, so the goal is compared with a tolerance of 1 and not for
        // equality.
        var place = Game.Get<PlanetMediator>().GetCurrentPlanetPosition(town.UID);
        Assert.DoesNotContain(Game.Get<SpaceGoals>().FindWaiting(), static goal => goal.Name == "Grant a wish");
        Game.Pay(Iron, 3_000);
        Game.Tick();
        Assert.Contains(Game.Get<SpaceGoals>().FindWaiting(), goal => goal.Name == "Grant a wish" && Vector3.Distance(goal.Place, place!.Value) < 1);
        Game.Do(() => Wishes.Grant(town.UID, 1));
        Assert.DoesNotContain(Game.Get<SpaceGoals>().FindWaiting(), static goal => goal.Name == "Grant a wish");
    }

    /// <summary>
    /// Index 1 is the same wish that Grant and AskAgain use in these tests, so the three must
    /// change together. The town is looked up by its UID at each call, which also works after
    /// Restart.
    /// </summary>
    private CivilizationBasicTaskSO Order(string uid) => Wishes.Get(Civilizations.GetDataFromSave(uid)!, 1)!;

    /// <summary>
    /// Ends the waiting time of wish 1 at once, so that a test needn't play through it.
    /// </summary>
    private void AskAgain(string uid) =>
        Game.Fire(new SpeedUpTimeSignal { Guid = CivilizationManager.TaskTimer(uid, 1), Id = CompletedActionTypeEnum.CivilizationBasicTask });
}
