/*
 * Checks how the game warns a player when several wishes want the same goods, be it in two towns
 * or in one. FoundCity puts a town of a given people on a finished planet and lifts it to stage 4,
 * and the people decide what is wished for. The tests then set the stock and read the warning from
 * WishRivals.Tell or from the open window. Amounts are chosen close to the limits, where one wish
 * can be granted but not both, so a changed price can turn a case around.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class WishRivalsTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Towns => Game.Get<CivilizationManager>();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Of_two_cities_that_want_the_same_isotope_the_player_chooses_one_and_hears_from_the_other()
    {
        var (chosen, other) = (FoundCity(CivilizationTypeEnum.SulfuricThermobionts), FoundCity(CivilizationTypeEnum.AmmoniaSwarmers));
        Game.Pay(Iron56, 150);
        Game.Pay(Hydrogen, 50_000);
        Game.Pay(Electron, 20_000);
        var window = Open(chosen);
        // The wish takes 100 of 150, which is 66.7%, and the share is cut to 66, not rounded up.
        Assert.Equal("66% of yours", FindWish(window).Find<Label>("Cost").Text);
        var description = FindWish(window).Find<Label>("Description").Text;
        Assert.Contains("Then 50 of 100 are left for the Swarmers, who give 2 Boost ×10", description, StringComparison.Ordinal);
        _player.Press(window.Find<Button>("DeliverAllButton"));
        Game.Play(2);
        // The button for all must leave a contested wish alone: all 150 are still there and no
        // calcium has been earned.
        Assert.Equal((150, 0), (Game.Owned(Iron56), Game.Owned(Calcium44)));

        _player.Press(FindWish(window).Find<Button>("ClaimButton"));
        Game.Play(2);
        // Pressing the wish's own button is the player's choice, so now 100 are taken and 80 of
        // the other isotope are paid.
        Assert.Equal((50, 80), (Game.Owned(Iron56), Game.Owned(Calcium44)));
        Assert.StartsWith("The Ammonia Swarmers wanted it, too?", HearWords(window), StringComparison.Ordinal);

        _player.Restart();
        // The other town's complaint has to outlast a restart. The old town object still serves
        // here, because Open uses nothing but its UID.
        Assert.Contains("The Sulfuric Thermobionts got one vote.", HearWords(Open(other)), StringComparison.Ordinal);
        Game.Fire(new CloseAllWindowsSignal());
        // The words are said once: on the next visit the bubble is gone.
        Assert.Equal("", HearWords(Open(other)));
    }

    [Fact]
    public void If_another_town_gives_more_for_the_same_goods_the_player_is_led_there()
    {
        var (less, more) = (FoundCity(CivilizationTypeEnum.SulfuricThermobionts), FoundCity(CivilizationTypeEnum.AmmoniaSwarmers));
        // The better offer takes 76% of this stock, which leaves fewer than 5,000 electrons, so
        // the choice of town matters.
        Game.Pay(Electron, 19_700);
        Assert.Equal([(false, "Needed elsewhere"), (true, "76% of yours")], ((CivilizationData[])[less, more]).Select(town =>
        {
            var wish = Game.Get<TownWishes>().FindOpen(town).Single(static asked => asked.DeliveryResourceType == Electron);
            return (Game.Get<GoodTrades>().IsCallFrom(town), Game.Get<GoodDeliveries>().Describe(town, wish).InShort);
        }));
        Assert.Equal([more], Game.Get<GoodTrades>().FindTogether().Select(static town => town.Town));
    }

    [Theory]
    [InlineData(200)] // Enough for both.
    [InlineData(99)] // Not enough for either.
    public void Two_cities_compete_only_for_what_one_of_them_can_have(int iron)
    {
        var (first, second) = (FoundCity(CivilizationTypeEnum.SulfuricThermobionts), FoundCity(CivilizationTypeEnum.AmmoniaSwarmers));
        Game.Pay(Iron56, iron);
        // Both cities want 100. With 200 each gets its share, and with 99 neither can have it, so
        // granting one takes nothing from the other. A warning is due only in between.
        Assert.All([first, second], town => Assert.All(
            Game.Get<TownWishes>().GetAll(town), wish => Assert.Equal("", Game.Get<WishRivals>().Tell(town, wish))));
    }

    [Fact]
    public void Great_wishes_compete_for_any_stock_and_are_left_to_the_player()
    {
        var town = FoundCity(CivilizationTypeEnum.SulfuricThermobionts);
        FoundCity(CivilizationTypeEnum.NitrateMicrophages);
        FoundCity(CivilizationTypeEnum.SiliconBiofilms);
        Game.Pay(Sulfur, 500_000);
        Game.Pay(Quark, 600_000);
        // The wish takes 400k of the 500k, which leaves 100k for a rival that also needs 400k. A
        // single rival is named with its gift, while several are only counted, as with the quarks.
        Assert.Equal("Then 100k of 400k are left for the Microphages, who give 12 Schrodinger Capsules", TellOf(Sulfur));
        Assert.Equal("Then 350k of 500k are left for 2 other towns", TellOf(Quark));

        string TellOf(ResourceTypeEnum goods)
        {
            var (index, wish) = Game.Get<TownWishes>().GetAll(town).Index().Single(asked => asked.Item.DeliveryResourceType == goods);
            // An empty result means that the button for all would pass over this wish.
            Assert.Empty(Game.Get<GoodDeliveries>().FindIn(town, [index]));
            return Game.Get<WishRivals>().Tell(town, wish);
        }
    }

    [Theory]
    [InlineData(80_000, true)]
    [InlineData(110_000, false)]
    public void Towns_compete_for_any_stock_that_is_too_small_for_both(int oxygen, bool isTooSmall)
    {
        var town = FoundCity(CivilizationTypeEnum.MethanogenicArchaea);
        FoundCity(CivilizationTypeEnum.NitrateMicrophages);
        Game.Pay(Oxygen, oxygen);
        var wish = Game.Get<TownWishes>().GetAll(town).Single(static asked => asked.DeliveryResourceType == Oxygen);
        var rival = Game.Get<WishRivals>().Tell(town, wish);
        Assert.Equal(isTooSmall, rival.EndsWith("are left for the Microphages, who give 70 star cores", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(10_000, true)]
    [InlineData(300_000, false)] // The city waits for 350,000, of which this wish takes hardly anything.
    public void The_button_for_all_leaves_the_player_what_a_larger_wish_is_waiting_for(int silicon, bool isSaved)
    {
        var town = FoundCity(CivilizationTypeEnum.SiliconBiofilms);
        Game.Pay(Silicon, silicon);
        // Both wishes belong to the same town, so a rival need not live elsewhere.
        var (small, larger) = (Game.Get<TownWishes>().Get(town, 1)!, Game.Get<TownWishes>().Get(town, 3)!);
        Assert.Equal(isSaved ? $"\"{larger.Title}\" is waiting for it, too" : "", Game.Get<WishRivals>().Tell(town, small));
    }

    [Fact]
    public void A_small_wish_is_easy_although_another_city_saves_for_a_great_one()
    {
        var town = FoundCity(CivilizationTypeEnum.AmmoniaSwarmers);
        // Set back to 0, the town asks for small amounts again, while the second city keeps its
        // great wish.
        town.DeliveryCount = 0;
        FoundCity(CivilizationTypeEnum.MethanogenicArchaea);
        var small = Game.Get<TownWishes>().Get(town, 3)!;
        Game.Pay(Nitrogen, 390_000);
        Assert.Equal("", Game.Get<WishRivals>().Tell(town, small));
        // The stock is now 451,000, just enough for the great wish of 450,000. The small one takes
        // about 15,000 and leaves 436,000, so it would spoil what was possible before.
        Game.Pay(Nitrogen, 61_000); // Now the great one can be granted, and couldn't be afterwards.
        Assert.StartsWith("Then 436k of 450k are left for the Archaea", Game.Get<WishRivals>().Tell(town, small), StringComparison.Ordinal);
    }

    private static SceneObject FindWish(Widget window) =>
        window.GetAllInChildren<TaskRow>().Single(static row => row.Object.Find<Label>("Title").Text == "A nose ring").Object;

    /// <summary>
    /// Gives an empty text if the bubble is missing or hidden, so silence can be compared like any
    /// other words.
    /// </summary>
    private static string HearWords(Widget window) =>
        window.Find<Widget>("Thanks") is { Active: true } bubble ? bubble.Find<Label>("Text").Text : "";

    /// <summary>
    /// The planet must be finished before the signal settles it, and the town's data can be fetched
    /// only after that. The count is written last, straight to stage 4.
    /// </summary>
    private CivilizationData FoundCity(CivilizationTypeEnum people)
    {
        var planet = _player.Finish();
        Game.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = people });
        var town = Towns.GetDataFromSave(planet.UID)!;
        town.DeliveryCount = Game.Get<TownStages>()[4].Deliveries;
        return town;
    }

    private Widget Open(CivilizationData town) => _player.Open(new CivilizationDetailsWindowSignal { UID = town.UID });
}
