using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class DeliveryTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    private TownWishes Wishes => Game.Get<TownWishes>();

    private CivilizationBasicTaskSO Order(string uid) => Wishes.Get(Civilizations.GetDataFromSave(uid)!, 1)!;

    private List<ResourceTypeEnum> GoodsFor(CivilizationData town) => [.. Wishes.GetAll(town).Select(static wish => wish.DeliveryResourceType).Distinct()];

    private void AskAgain(string uid) =>
        Game.Fire(new SpeedUpTimeSignal { Guid = CivilizationManager.TaskTimer(uid, 1), Id = CompletedActionTypeEnum.CivilizationBasicTask });

    public void Dispose() => _player.Dispose();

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

    [Fact]
    public void What_a_town_is_promised_to_become_comes_true_in_time()
    {
        var town = Civilizations.GetDataFromSave(_player.Settle().UID)!;
        foreach (var resource in GoodsFor(town)) Game.Pay(resource, 10_000_000);
        for (var wish = 0; wish < Wishes.GetAll(town).Count(); wish++) Game.Do(() => Wishes.Grant(town.UID, wish));
        var promises = Game.Get<TownPromises>();
        var due = promises.FindPromises().Single();
        Assert.Equal(PromiseKindEnum.Town, due.Kind);

        Game.Host.Clock.Advance(TimeSpan.FromSeconds(due.SecondsLeft + 1));
        Game.Play(1);
        Assert.Contains(promises.FindPromises(), kept => kept.Name == due.Name && kept.SecondsLeft == 0);

        // Nothing is promised that the player can't pay for.
        foreach (var resource in GoodsFor(town)) Game.Pay(resource, -(int)Game.Owned(resource));
        Assert.DoesNotContain(promises.FindPromises(), static promise => promise.Kind == PromiseKindEnum.Town);
    }

    [Fact]
    public void A_delivery_is_taken_and_paid_once_until_it_is_asked_for_again()
    {
        var planet = _player.Settle();
        var first = Order(planet.UID);
        var before = Game.Owned(StarCore);
        Game.Pay(Iron, first.Value + 40);
        Game.Do(() => Wishes.Grant(planet.UID, 1));
        Game.Do(() => Wishes.Grant(planet.UID, 1));
        Game.Do(() => Wishes.Grant(planet.UID, 2));
        Assert.Equal((40, before + first.RewardValue, 0), (Game.Owned(Iron), Game.Owned(StarCore), Game.Owned(Quark)));

        _player.Restart();
        Game.Pay(Iron, 100_000);
        Game.Do(() => Wishes.Grant(planet.UID, 1));
        Assert.Equal(100_040, Game.Owned(Iron));
        AskAgain(planet.UID);
        Game.Do(() => Wishes.Grant(planet.UID, 1));
        Assert.True(Game.Owned(Iron) < 100_040);
    }

    [Fact]
    public void A_town_that_can_be_more_when_it_wishes_again_is_what_the_player_comes_back_for()
    {
        var planet = _player.Settle();
        var town = Civilizations.GetDataFromSave(planet.UID)!;
        var wishes = Wishes.GetAll(town).Count();
        foreach (var resource in GoodsFor(town)) Game.Pay(resource, 10_000_000);
        Game.Do(() => Wishes.Grant(planet.UID, 1));
        var next = Game.Get<TownStages>().FindNext(town, wishes - 1)!;
        town.DeliveryCount = next.Deliveries - wishes;
        var promise = Assert.Single(Game.Get<Promises>().FindDue(3), static promise => promise.Kind == PromiseKindEnum.Town);
        Assert.StartsWith($"A {next.Name.ToLowerInvariant()} on ", promise.Name, StringComparison.Ordinal);
        town.DeliveryCount = next.Deliveries;
        Assert.Equal(Game.Get<TownStages>().TellGift(town), promise.Pay);
    }

    [Theory]
    [InlineData(61_000, PromiseKindEnum.Wish)] // Enough iron for one of the two wishes, but not for both.
    [InlineData(1_000_000, PromiseKindEnum.Town)]
    public void A_town_is_only_promised_if_the_player_can_pay_for_all_of_it(int iron, PromiseKindEnum promised)
    {
        var planet = _player.Settle();
        Civilizations.GetDataFromSave(planet.UID)!.DeliveryCount = Game.Get<TownStages>()[2].Deliveries - 2;
        Game.Pay(Iron, iron);
        Assert.Equal(promised, Assert.Single(Game.Get<Promises>().FindKept([]), static promise => promise.IsFromTown).Kind);
    }

    [Theory]
    [InlineData(20_000, 1)] // The first town asks for 15,000, the third one for 20,000.
    [InlineData(35_000, 2)]
    public void Wishes_of_two_towns_are_promised_only_as_often_as_the_player_can_grant_them(int electrons, int promised)
    {
        for (var town = 0; town < 3; town++) _player.Settle();
        Game.Pay(Electron, electrons);
        Assert.Equal(promised, Game.Get<Promises>().FindKept([]).Count(static promise => promise.IsFromTown));
    }

    [Fact]
    public void A_wish_that_would_take_days_leads_to_where_a_planet_can_be_built_for_it()
    {
        var town = _player.Settle();
        Game.Pay(Nucleon, 100_000);
        Game.Pay(Silicon, 1_000);
        Game.Pay(Oxygen, 1_000);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        var wish = window.GetAllInChildren<TaskRow>().First(static row => row.Object.Find<Label>("Title").Text == "A stove for everyone").Object;
        Assert.EndsWith("build a Ferrum Core</color>", wish.Find<Label>("Description").Text, StringComparison.Ordinal);
        _player.Press(wish.Find<Button>("GoButton"));
        Game.Play(15);
        var orbit = Game.Get<PlanetMediator>().GetPlanetSlotPosition(_player.Slot!.UID)!.Value;
        Assert.InRange(Vector3.Distance(orbit, Game.Get<PlayerManager>().GetPlayerPosition()!.Value), 0, 20);
    }

    [Fact]
    public void A_wish_leads_to_the_machine_that_is_faster_than_the_income()
    {
        var town = _player.Settle(); // They make hydrogen sulfide, but only a little each hour.
        Game.Build(StructureTypeEnum.MixerStructure);
        Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        Game.Pay(Hydrogen, 1_000);
        Game.Pay(Sulfur, 1_000);
        Assert.Equal("Make Hydrogen sulfide in the DirizoZud", Game.Get<WishSources>().Find(Civilizations.GetDataFromSave(town.UID)!, H2S, 50)?.Text);
    }

    [Fact]
    public void A_player_who_is_told_of_a_waiting_town_is_led_to_its_wishes()
    {
        var planet = _player.Settle();
        Game.Pay(Iron, 3_000);
        Game.Load(SceneTypeEnum.UI);
        var promise = Assert.Single(Game.Get<Promises>().FindKept([]), static promise => promise.IsFromTown);
        var visits = Game.Listen<CivilizationDetailsWindowSignal>();
        Game.Do(() => Game.Get<WayToPromise>().Take(promise));
        Game.Play(15);
        Assert.Equal(planet.UID, Assert.Single(visits).UID);
    }

    [Fact]
    public void The_quest_window_names_a_town_that_waits_once()
    {
        var planet = _player.Settle();
        Game.Pay(Iron, 3_000);
        var promise = Assert.Single(Game.Get<Promises>().FindKept([]), static promise => promise.IsFromTown);
        var window = _player.Open(WindowSignal.Open(WindowTypeEnum.QuestWindow));
        Assert.Single(
            window.GetAllInChildren<KeptPromise>(), find => find.Object.ActiveInTree && find.Object.Find<Label>("Name").Text == promise.Name);
    }

    [Theory]
    [InlineData(20, 0, true)]
    [InlineData(10_000, 1_000, true)]
    [InlineData(100, 10_000, false)] // Much of a rare resource, for more of a plentiful one.
    [InlineData(10, 0, false)]
    public void Only_a_trade_that_is_good_for_the_player_is_gold(int iron, int cores, bool isGood)
    {
        Game.Pay(Iron, iron);
        Game.Pay(StarCore, cores);
        var order = new CivilizationBasicTaskSO { DeliveryResourceType = Iron, Value = 16, RewardType = StarCore, RewardValue = 24 };
        Assert.Equal(isGood, Game.Get<GoodTrades>().IsOne(order));
    }

    [Theory]
    [InlineData(2, true)] // Two wishes can be granted.
    [InlineData(3, false)]
    public void A_trade_is_good_if_the_town_can_reach_its_next_stage_today(int wishesLeft, bool isGood)
    {
        var (town, metropolis) = (_player.Settle(), _player.Settle());
        var stages = Game.Get<TownStages>();
        Civilizations.GetDataFromSave(metropolis.UID)!.DeliveryCount = stages[^1].Deliveries;
        var growing = Civilizations.GetDataFromSave(town.UID)!;
        growing.DeliveryCount = stages[3].Deliveries - wishesLeft;
        Game.Pay(Hydrogen, 40_000);
        Game.Pay(Iron, 2_000);
        Game.Pay(Quark, 10_000_000);
        Assert.Equal(isGood, Game.Get<GoodTrades>().IsOne(Wishes.Get(growing, 2)!, town: growing));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(20, false)] // The town is already a metropolis.
    public void When_the_story_is_told_each_wish_is_good_that_leads_to_a_metropolis(int deliveries, bool isGood)
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        var town = game.Get<CivilizationManager>().GetDataFromSave()[0];
        town.DeliveryCount = deliveries;
        game.Pay(Iron, 100);
        game.Pay(StarCore, 10_000);
        var order = new CivilizationBasicTaskSO { DeliveryResourceType = Iron, Value = 90, RewardType = StarCore, RewardValue = 1 };
        Assert.Equal(isGood, game.Get<GoodTrades>().IsOne(order, town: town));
    }

    [Fact]
    public void A_wish_that_is_no_good_trade_can_be_granted_all_the_same()
    {
        var planet = _player.Settle();
        var town = Civilizations.GetDataFromSave(planet.UID)!;
        town.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries;
        Game.Pay(Hydrogen, 40_000);
        Game.Pay(Quark, 10_000_000);
        Assert.False(Game.Get<GoodTrades>().IsOne(Wishes.Get(town, 2)!, town: town));
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = planet.UID });
        var wish = window.GetAllInChildren<TaskRow>().First(static row => row.Object.Find<Label>("Title").Text == "More room to breathe").Object;
        _player.Press(wish.Find<Button>("ClaimButton"));
        Assert.True(TownWishes.IsGranted(town, 2));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void What_the_next_night_uses_is_only_delivered_if_the_player_chooses_that_wish(int hydrogen, bool isGiven)
    {
        var town = Civilizations.GetDataFromSave(_player.Settle().UID)!;
        var (index, wish) = Wishes.GetAll(town).Index().First(static asked => asked.Item.DeliveryResourceType == Hydrogen);
        Game.Pay(Hydrogen, 10_000);
        Game.Play(1); // The town takes its share.
        Game.Pay(Hydrogen, wish.Value + Game.Get<NightSupplies>().Needs[Hydrogen] + hydrogen - Game.Owned(Hydrogen));
        Assert.Equal(isGiven, Game.Get<GoodDeliveries>().FindIn(town, [index], wish.RewardType).Count == 1);
        Assert.Equal(isGiven, Game.Get<WishRivals>().Tell(town, wish).Length == 0);
        Assert.True(Game.Get<GoodTrades>().IsOne(wish, wish.RewardType, town));
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void Much_of_the_particles_is_only_delivered_if_the_player_chooses_that_wish(int stock, bool isGiven)
    {
        var town = Civilizations.GetDataFromSave(_player.Settle().UID)!;
        var (index, wish) = Wishes.GetAll(town).Index().First(static asked => asked.Item.DeliveryResourceType == Nucleon);
        Game.Pay(Nucleon, stock * wish.Value);
        Assert.Equal(isGiven, Game.Get<GoodDeliveries>().FindIn(town, [index], wish.RewardType).Count == 1);
        Assert.Equal(isGiven ? "" : "That is 50% of your Nucleons", Game.Get<GoodTrades>().TellDoubt(wish, wish.RewardType, town));
    }

    [Fact]
    public void A_repeated_wish_has_a_new_story_and_a_higher_value()
    {
        var planet = _player.Settle();
        Game.Pay(Iron, 1_000_000);
        var orders = new List<CivilizationBasicTaskSO>();
        for (var visit = 0; visit < 5; visit++)
        {
            orders.Add(Order(planet.UID));
            Game.Do(() => Wishes.Grant(planet.UID, 1));
            Assert.Equal(orders[^1].Title, Order(planet.UID).Title);
            Assert.Equal(visit >= 3, Wishes.GetNext(Civilizations.GetDataFromSave(planet.UID)!, 1)!.IsRetold);
            AskAgain(planet.UID);
            _player.Restart();
        }

        Assert.Equal(4, orders.DistinctBy(static order => order.Title).Count());
        Assert.Equal(orders.Take(4).OrderBy(static order => order.Value), orders.Take(4));
        Assert.Equal((orders[0].Title, orders[3].Value, orders[3].RewardValue), (orders[4].Title, orders[4].Value, orders[4].RewardValue));
    }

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

    [Fact]
    public void A_city_has_a_great_wish_for_quarks_that_is_granted_only_by_hand_if_it_costs_much()
    {
        var planet = _player.Settle();
        var town = Civilizations.GetDataFromSave(planet.UID)!;
        var wishes = Wishes.GetAll(town).Count();
        town.DeliveryCount = Game.Get<TownStages>()[4].Deliveries;
        var great = Wishes.GetAll(town).ElementAt(wishes);
        Game.Pay(Quark, great.Value);
        Assert.Equal((Quark, true, false), (great.DeliveryResourceType, Wishes.CanSpare(great), Game.Get<GoodTrades>().IsOne(great, town: town)));
        Game.Pay(Quark, 2 * great.Value);
        Assert.True(Game.Get<GoodTrades>().IsOne(great, town: town));
    }

    [Fact]
    public void A_town_whose_wishes_rest_says_when_it_can_grow()
    {
        var planet = _player.Settle();
        var town = Civilizations.GetDataFromSave(planet.UID)!;
        Game.PayEach(1_000_000, H2S, Iron, Hydrogen, Nucleon, Electron);
        foreach (var (index, _) in Wishes.GetAll(town).Index().ToList()) Game.Do(() => Wishes.Grant(planet.UID, index));
        var stages = Game.Get<TownStages>();
        town.DeliveryCount = stages[4].Deliveries - 1;
        var seconds = Wishes.SecondsTo(town, stages[4]);
        Assert.InRange(seconds, 1, Wishes.GetAll(town).Min(static wish => wish.Time));
        Assert.StartsWith("City possible in ", stages.TellNext(town, seconds), StringComparison.Ordinal);
        Assert.Equal(double.PositiveInfinity, Wishes.SecondsTo(town, stages[^1]));
    }

    [Fact]
    public void Goods_for_one_of_two_wishes_promise_no_growth_by_both()
    {
        var town = Civilizations.GetDataFromSave(_player.Settle().UID)!;
        foreach (var resource in GoodsFor(town)) Game.Pay(resource, 10_000_000);
        var wishes = Wishes.GetAll(town).Count();
        for (var index = 0; index < wishes; index++) Game.Do(() => Wishes.Grant(town.UID, index));
        Game.Pay(Quark, -(int)Game.Owned(Quark));
        var metropolis = Game.Get<TownStages>()[^1];
        town.DeliveryCount = metropolis.Deliveries - wishes;
        Assert.True(double.IsFinite(Wishes.SecondsTo(town, metropolis)));

        var most = Wishes.FindResting(town).Where(static rest => rest.Wish.DeliveryResourceType == Iron).Max(static rest => rest.Wish.Value);
        Game.Pay(Iron, most - (int)Game.Owned(Iron));
        Assert.Equal(double.PositiveInfinity, Wishes.SecondsTo(town, metropolis));
    }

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
    public void The_window_steps_aside_while_a_town_becomes_a_metropolis()
    {
        var planet = _player.Settle();
        Civilizations.GetDataFromSave(planet.UID)!.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries - 1;
        Game.Pay(Iron, 3_000);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = planet.UID });
        Game.Do(() => Wishes.Grant(planet.UID, 1));
        Game.Play(4);
        Assert.Equal((false, true), (window.Active, Game.Scene(SceneTypeEnum.UI).Find("TownGrown")!.Active));
        Game.Play(6);
        Assert.True(window.Active);
    }

    [Fact]
    public void The_list_opens_at_the_first_wish_that_can_be_granted()
    {
        var planet = _player.Settle();
        Game.Pay(Iron, 3_000);
        for (var visit = 0; visit < 2; visit++)
        {
            var window = _player.Open(new CivilizationDetailsWindowSignal { UID = planet.UID });
            Game.Tick(2);
            var tasks = window.GetAllInChildren<RequiredCivilizationTaskPrefabController>().Select(static row => (Widget)row.Object).ToList();
            var list = window.Find<ScrollView>("Tasks");
            Assert.True(tasks[0].ScreenBox.Y >= list.ScreenBox.Y && tasks[0].Find<Button>("ClaimButton").Interactable);
            Game.Do(() => list.ScrollTo(tasks[^1], glides: false));
            Game.Fire(new CloseAllWindowsSignal());
        }
    }

    [Fact]
    public void One_press_delivers_all_good_trades_to_a_town_and_the_next_one_leads_the_player_on()
    {
        var (planet, other) = (_player.Settle(), _player.Settle());
        Game.Pay(Iron, 3_000);
        Game.Pay(Hydrogen, 40_000);
        Game.Pay(Helium, 15_000); // For the other town.
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = planet.UID });
        var (all, next) = (window.Find<Button>("DeliverAllButton"), window.Find<Button>("NextTownButton"));
        Assert.Equal((true, true), (all.Active, next.Active));
        Game.Press(all);
        Game.Play(1);
        Assert.Equal((2, false, true), (Civilizations.GetDataFromSave(planet.UID)!.DeliveryCount, all.Active, next.Active));
        _player.Press(next);
        Game.Play(15);
        Assert.Equal((other.UID, true), (Game.Get<PlayerFollowPlanetSystem>().PlanetUID, window.Active));
    }

    [Fact]
    public void The_player_comes_to_every_town_that_waits_even_without_a_delivery()
    {
        for (var town = 0; town < 3; town++) _player.Settle();
        Game.PayEach(10_000_000, [.. Civilizations.GetDataFromSave().SelectMany(GoodsFor).Distinct()]);
        var visited = new List<CivilizationData> { Civilizations.GetDataFromSave()[0] };
        for (var visit = 0; visit < 3; visit++) visited.Add(Game.Get<GoodDeliveries>().FindNext(visited[^1])!);
        Assert.Equal((3, visited[0]), (visited.Distinct().Count(), visited[^1]));
    }

    [Fact]
    public void One_press_supplies_all_other_towns_where_a_visit_would_show_nothing_new()
    {
        var towns = Enumerable.Range(0, 4).Select(_ => Civilizations.GetDataFromSave(_player.Settle().UID)!).ToList();
        var (here, village, metropolis, growing) = (towns[0], towns[1], towns[2], towns[3]);
        var stages = Game.Get<TownStages>();
        village.DeliveryCount = stages[2].Deliveries;
        metropolis.DeliveryCount = stages[^1].Deliveries;
        growing.DeliveryCount = stages[3].Deliveries - 1;
        Game.PayEach(10_000_000, NH3, CH4, Quark);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = here.UID });
        var others = window.Find<Widget>("OtherTowns");
        Assert.Equal("2 towns need no visit", others.Find<Label>("Title").Text);
        _player.Press(others.Find<Button>("ClaimButton"));
        Assert.Equal(
            (0, stages[2].Deliveries + 1, stages[^1].Deliveries + 1, stages[3].Deliveries - 1),
            (here.DeliveryCount, village.DeliveryCount, metropolis.DeliveryCount, growing.DeliveryCount));
        Assert.True(others.Active && Game.Owned(Quark) >= 10_000_000); // Quarks are the player's decision.
    }

    [Fact]
    public void Other_towns_get_no_large_part_of_what_the_player_owns()
    {
        var towns = Enumerable.Range(0, 3).Select(_ => Civilizations.GetDataFromSave(_player.Settle().UID)!).ToList();
        towns[1].DeliveryCount = Game.Get<TownStages>()[2].Deliveries;
        towns[2].DeliveryCount = Game.Get<TownStages>()[^1].Deliveries;
        Game.PayEach(10_000_000, NH3, CH4);
        var wish = Game.Get<GoodDeliveries>().FindRoutine(towns[0])[0].Wish;
        Assert.True(Game.Get<ResourcesMediator>().TryPay(wish.DeliveryResourceType, 10_000_000 - 2 * wish.Value));
        Assert.DoesNotContain(
            Game.Get<GoodDeliveries>().FindRoutine(towns[0]), delivery => delivery.Wish.DeliveryResourceType == wish.DeliveryResourceType);
    }

    [Fact]
    public void A_town_that_grows_by_two_stages_at_once_speaks_of_the_last_one()
    {
        var town = Civilizations.GetDataFromSave(_player.Settle().UID)!;
        var stages = Game.Get<TownStages>();
        town.DeliveryCount = stages[2].Deliveries - 1;
        foreach (var resource in GoodsFor(town)) Game.Pay(resource, 10_000_000);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
        Game.Press(window.Find<Button>("DeliverAllButton"));
        Game.Play(3);
        Assert.Equal((true, "Town"), (window.Find("Risen")!.Active, window.Find<Label>("Risen").Text));
        Game.Play(2.5);
        var thanks = window.Find("Thanks")!;
        Assert.Equal(stages[3].WordsOf(0), thanks.Find<Label>("Text").Text);

        // The next delivery doesn't interrupt it.
        Game.Fire(new RequiredCivilizationTaskSignal { UID = town.UID });
        Game.Play(1);
        Assert.Equal((true, stages[3].WordsOf(0)), (thanks.Active, thanks.Find<Label>("Text").Text));
    }

    [Theory]
    [InlineData(61_000, 0, "Deliver 2", 2)] // Enough iron for one of the two wishes, but not for both.
    [InlineData(1_000_000, 1_000_000, "Deliver all", 6)]
    public void The_button_for_all_says_how_many_wishes_it_grants(int iron, int others, string text, int granted)
    {
        var planet = _player.Settle();
        Game.Pay(Iron, iron);
        Game.Pay(Hydrogen, 40_000);
        Game.PayEach(others, ResourceTypeEnum.H2S, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Electron);
        var window = _player.Open(new CivilizationDetailsWindowSignal { UID = planet.UID });
        var all = window.Find<Button>("DeliverAllButton");
        Assert.Equal(text, all.Find<Label>("Text").Text);
        Game.Press(all);
        Game.Play(3);
        Assert.Equal(granted, Civilizations.GetDataFromSave(planet.UID)!.DeliveryCount);
    }

    [Fact]
    public void The_player_is_led_to_a_people_that_they_can_bring_something()
    {
        var planet = _player.Settle();
        var place = Game.Get<PlanetMediator>().GetCurrentPlanetPosition(planet.UID);
        Assert.DoesNotContain(Game.Get<SpaceGoals>().FindWaiting(), static goal => goal.Name == "Delivery");
        Game.Pay(Iron, 3_000);
        Game.Tick();
        Assert.Contains(Game.Get<SpaceGoals>().FindWaiting(), goal => goal.Name == "Delivery" && Vector3.Distance(goal.Place, place!.Value) < 1);
        Game.Do(() => Wishes.Grant(planet.UID, 1));
        Assert.DoesNotContain(Game.Get<SpaceGoals>().FindWaiting(), static goal => goal.Name == "Delivery");
    }
}
