/*
 * Checks which deliveries the game recommends or makes in one press, and to which town it leads
 * the player next. GoodTrades judges whether an order, a town's growth or a call from a town is
 * worthwhile, and GoodDeliveries picks deliveries and the next town to visit. Tests set stocks
 * with Pay and move towns to a stage by writing DeliveryCount, so no long series of grants is
 * needed. The expected answers mostly hang on what share of a stock a wish would take.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>Which wishes one press grants, and which the player must choose.</summary>
public sealed class GoodTradesTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    private TownWishes Wishes => Game.Get<TownWishes>();

    public void Dispose() => _player.Dispose();

    /// <summary>
    /// The order takes 16 iron for 24 star cores, and both are weighed against what the player has.
    /// Counting what is paid in here, 16 of 10,000 iron is 0.16% for 2.4% more cores, which is
    /// good. In the last row 16 of 100 is 16% for just 0.24% more, which is bad.
    /// </summary>
    [Theory]
    [InlineData(20, 0, true)]
    [InlineData(10_000, 1_000, true)]
    [InlineData(100, 10_000, false)] // Much of a rare resource, for more of a plentiful one.
    public void Players_are_led_to_wishes_that_pay_relatively_more_than_they_take(int iron, int cores, bool isGood)
    {
        Game.Pay(Iron, iron);
        Game.Pay(StarCore, cores);
        var order = new CivilizationBasicTaskSO { DeliveryResourceType = Iron, Value = 16, RewardType = StarCore, RewardValue = 24 };
        Assert.Equal(isGood, Game.Get<GoodTrades>().PaysWell(order));
    }

    /// <summary>
    /// The reward of 10 quarks on 10,000 is 0.1%, so by shares alone the trade would lose, and it
    /// is the mission that makes it acceptable. The price of 62 electrons is 62% of 100 but 6.2% of
    /// 1,000. With three towns the larger share is refused, while with a single town it is
    /// accepted.
    /// </summary>
    [Theory]
    [InlineData(1, 100, true)] // The town has hardly another wish.
    [InlineData(3, 100, false)]
    [InlineData(3, 1000, true)]
    public void A_mission_for_wishes_leads_players_with_many_towns_to_none_that_takes_most_of_a_stock(int towns, int electrons, bool isGood)
    {
        using var game = MissionVerbs.WithMissions(new MissionSO { MissionTypeEnum = MissionTypeEnum.CivilizationTask, TargetMissionValue = 9 });
        for (var town = 0; town < towns; town++)
            game.Fire(new CreateCivilizationSignal { UID = $"planet {town}", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        game.Pay(Electron, electrons);
        game.Pay(Quark, 10_000);
        var order = new CivilizationBasicTaskSO { DeliveryResourceType = Electron, Value = 62, RewardType = Quark, RewardValue = 10 };
        Assert.Equal(isGood, game.Get<GoodTrades>().PaysWell(order));
    }

    /// <summary>
    /// The stocks allow two deliveries today, so a town two short of the stage at index 3 is worth
    /// a visit and one that is three short isn't. The other town is already at the last stage.
    /// </summary>
    [Theory]
    [InlineData(2, true)] // Two wishes can be granted.
    [InlineData(3, false)]
    public void A_town_is_worth_a_visit_if_it_can_reach_its_next_stage_today(int wishesLeft, bool isGood)
    {
        var (town, metropolis) = (_player.Settle(), _player.Settle());
        var stages = Game.Get<TownStages>();
        Civilizations.GetDataFromSave(metropolis.UID)!.DeliveryCount = stages[^1].Deliveries;
        var growing = Civilizations.GetDataFromSave(town.UID)!;
        growing.DeliveryCount = stages[3].Deliveries - wishesLeft;
        Game.Pay(Hydrogen, 40_000);
        Game.Pay(Iron, 2_000);
        Game.Pay(Quark, 10_000_000);
        Assert.Equal(isGood, Game.Get<GoodTrades>().IsWorthGrowing(growing));
    }

    /// <summary>
    /// Plenty of one resource is enough for the first call. Leave ends it while the same goods are
    /// still there, so what the player passed over doesn't call them back. Goods for the other
    /// wishes make the town call again, because more can be granted now than at the time of
    /// leaving.
    /// </summary>
    [Fact]
    public void After_the_story_players_are_led_back_to_a_town_only_if_they_can_grant_more_than_they_have_left_open_there()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        var town = game.Get<CivilizationManager>().GetDataFromSave()[0];
        var goods = game.GoodsFor(town);
        game.Pay(goods[0], 10_000_000);
        Assert.True(game.Get<GoodTrades>().IsCallFrom(town));
        game.Get<TownWishes>().Leave(town);
        Assert.False(game.Get<GoodTrades>().IsCallFrom(town));
        game.PayGoodsFor(town);
        Assert.True(game.Get<GoodTrades>().IsCallFrom(town));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(20, false)] // The town is already a metropolis.
    public void When_the_story_is_told_each_town_is_worth_a_visit_that_can_become_a_metropolis(int deliveries, bool isGood)
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        var town = game.Get<CivilizationManager>().GetDataFromSave()[0];
        town.DeliveryCount = deliveries;
        Assert.Equal(isGood, game.Get<GoodTrades>().IsWorthGrowing(town));
    }

    /// <summary>
    /// The stock is set to exactly the wish plus the night's need, shifted by the row's number. At
    /// 0 both are covered and the text is empty. At -1 one hydrogen is missing and the text names a
    /// rival.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void A_wish_tells_if_it_takes_what_the_next_night_uses(int hydrogen, bool isPlenty)
    {
        var town = _player.FoundTown();
        var wish = Wishes.GetAll(town).First(static asked => asked.DeliveryResourceType == Hydrogen);
        Game.Pay(Hydrogen, 10_000);
        Game.Play(1); // The town takes its share.
        // Owned has to be read after Play, because the town's share has gone by then. Otherwise
        // the stock would miss the limit by that share.
        Game.Pay(Hydrogen, wish.Value + Game.Get<NightSupplies>().Needs[Hydrogen] + hydrogen - Game.Owned(Hydrogen));
        Assert.Equal(isPlenty, Game.Get<WishRivals>().Tell(town, wish).Length == 0);
    }

    /// <summary>
    /// The stock is a multiple of the wish, so two wishes' worth means 50% and three means 33%. One
    /// press gives the latter and not the former, and the description must agree with what FindIn
    /// really picks.
    /// </summary>
    [Theory]
    [InlineData(2, "50% of yours", false)]
    [InlineData(3, "33% of yours", true)]
    public void One_press_takes_no_large_part_of_a_stock(int stock, string share, bool isGiven)
    {
        var town = _player.FoundTown();
        // Index pairs each wish with its position in the full list, which is what FindIn expects.
        // Counting after a filter would give another number.
        var (index, wish) = Wishes.GetAll(town).Index().First(static asked => asked.Item.DeliveryResourceType == Nucleon);
        Game.Pay(Nucleon, stock * wish.Value);
        Assert.Equal(isGiven, Game.Get<GoodDeliveries>().FindIn(town, [index]).Count == 1);
        Assert.Equal(new WishFacts(share, "", isGiven), Game.Get<GoodDeliveries>().Describe(town, wish));
    }

    /// <summary>
    /// The wish takes all 20 that were paid in, a share that would normally need a decision.
    /// Silicon-29 is easy all the same, so here the share doesn't decide.
    /// </summary>
    [Theory]
    [InlineData(Silicon29, true)]
    [InlineData(Carbon12, false)] // The collider makes other isotopes out of it.
    public void Goods_that_were_made_only_for_a_town_need_no_second_thought(ResourceTypeEnum goods, bool isEasy)
    {
        var town = _player.FoundTown();
        Game.Pay(goods, 20);
        var wish = new CivilizationBasicTaskSO { DeliveryResourceType = goods, Value = 20, RewardType = StarCore, RewardValue = 10 };
        Assert.Equal(isEasy, Game.Get<GoodDeliveries>().Describe(town, wish).IsEasy);
    }

    /// <summary>
    /// The nucleons equal one wish of the greedy town, so granting it would use up what was paid
    /// in. That town is left out although it is just two deliveries short of the last stage.
    /// </summary>
    [Fact]
    public void A_mission_that_counts_wishes_leads_to_a_town_that_takes_little()
    {
        var (greedy, modest) = (_player.FoundTown(), _player.FoundTown());
        greedy.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries - 2;
        Game.Pay(Nucleon, Wishes.GetAll(greedy).First(static asked => asked.DeliveryResourceType == Nucleon).Value);
        Game.Pay(Helium, 10_000_000);
        Assert.Equal([modest], Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CivilizationTask)).Select(static goal => goal.Town));
    }

    /// <summary>
    /// The great wish is added behind the usual ones, so the count taken before the town grows is
    /// its index afterwards. With a stock equal to its value it can be paid but leaves nothing.
    /// </summary>
    [Fact]
    public void A_city_has_a_great_wish_for_quarks_that_is_granted_only_by_hand_if_it_costs_much()
    {
        var town = _player.FoundTown();
        var wishes = Wishes.GetAll(town).Count();
        town.DeliveryCount = Game.Get<TownStages>()[4].Deliveries;
        var great = Wishes.GetAll(town).ElementAt(wishes);
        Game.Pay(Quark, great.Value);
        Assert.Equal((Quark, true, false), (great.DeliveryResourceType, Wishes.CanSpare(great), Wishes.LeavesPlenty(great)));
        // Adds to the first payment, so three times the value is there and the wish takes a third.
        Game.Pay(Quark, 2 * great.Value);
        Assert.True(Wishes.LeavesPlenty(great));
    }

    [Fact]
    public void Other_towns_get_no_large_part_of_what_the_player_owns()
    {
        var towns = Enumerable.Range(0, 3).Select(_ => _player.FoundTown()).ToList();
        towns[1].DeliveryCount = Game.Get<TownStages>()[2].Deliveries;
        towns[2].DeliveryCount = Game.Get<TownStages>()[^1].Deliveries;
        Game.PayEach(10_000_000, NH3, CH4);
        var wish = Game.Get<GoodDeliveries>().FindRoutine(towns[0])[0].Wish;
        // Unlike Pay, TryPay takes from the stock. Of the 10,000,000 paid in, twice the wish's
        // value remains, so the wish would now take half and must drop out of the routine
        // deliveries.
        Assert.True(Game.Get<ResourcesMediator>().TryPay(wish.DeliveryResourceType, 10_000_000 - 2 * wish.Value));
        Assert.DoesNotContain(
            Game.Get<GoodDeliveries>().FindRoutine(towns[0]), delivery => delivery.Wish.DeliveryResourceType == wish.DeliveryResourceType);
    }

    /// <summary>
    /// Starts at the first town and follows FindNext three times. Four visits with three different
    /// towns and the first one at the end prove a full round, in which no town is skipped or
    /// visited twice.
    /// </summary>
    [Fact]
    public void The_player_comes_to_every_town_that_waits_even_without_a_delivery()
    {
        for (var town = 0; town < 3; town++) _player.Settle();
        Game.PayEach(10_000_000, [.. Civilizations.GetDataFromSave().SelectMany(Game.GoodsFor).Distinct()]);
        var visited = new List<CivilizationData> { Civilizations.GetDataFromSave()[0] };
        for (var visit = 0; visit < 3; visit++) visited.Add(Game.Get<GoodDeliveries>().FindNext(visited[^1])!);
        Assert.Equal((3, visited[0]), (visited.Distinct().Count(), visited[^1]));
    }

    /// <summary>
    /// Without goods there is nowhere to go. A stock equal to the great wish is enough to lead the
    /// player there, but FindIn gives nothing for any index, so the player has to grant it by hand.
    /// </summary>
    [Fact]
    public void The_player_is_led_to_a_great_wish_that_no_button_grants_in_passing()
    {
        var (metropolis, here) = (_player.FoundTown(), _player.FoundTown());
        metropolis.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries;
        Assert.Null(Game.Get<GoodDeliveries>().FindNext(here));
        var great = Wishes.GetAll(metropolis).First(static wish => wish.IsGreat);
        Game.Pay(great.DeliveryResourceType, great.Value);
        Assert.Equal(metropolis, Game.Get<GoodDeliveries>().FindNext(here));
        Assert.Empty(Game.Get<GoodDeliveries>().FindIn(metropolis, Enumerable.Range(0, Wishes.GetAll(metropolis).Count())));
    }

    /// <summary>
    /// Goods are plentiful for all three towns, so what sets them apart is that two are at the last
    /// stage. FindNext must pass over the second metropolis.
    /// </summary>
    [Fact]
    public void The_player_is_led_from_a_metropolis_to_a_town_that_can_grow()
    {
        var towns = Enumerable.Range(0, 3).Select(_ => _player.FoundTown()).ToList();
        towns[0].DeliveryCount = towns[1].DeliveryCount = Game.Get<TownStages>()[^1].Deliveries;
        Game.PayEach(10_000_000, [.. towns.SelectMany(Game.GoodsFor).Distinct()]);
        Assert.Equal(towns[2], Game.Get<GoodDeliveries>().FindNext(towns[0]));
    }
}
