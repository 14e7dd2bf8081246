/*
 * Sets a town's progress and the player's stock, then checks which promises the game makes about
 * that town and whether they hold. The tests found or settle towns through _player, pay goods in
 * with Game.Pay and often write DeliveryCount directly to skip earlier deliveries. They then ask
 * TownPromises for towns alone, or Promises for what the player would be told. xUnit builds a new
 * instance for each test case, so stock and towns don't carry over, and Dispose ends the game.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class TownPromisesTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    private TownWishes Wishes => Game.Get<TownWishes>();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void What_a_town_is_promised_to_become_comes_true_in_time()
    {
        var town = _player.FoundTown();
        Game.PayGoodsFor(town);
        // The goods must be paid in before this loop, since granting uses them up. It grants the
        // wishes by index until none of the town's list is left.
        for (var wish = 0; wish < Wishes.GetAll(town).Count(); wish++) Game.Do(() => Wishes.Grant(town.UID, wish));
        var promises = Game.Get<TownPromises>();
        var due = promises.FindPromises().Single();
        Assert.Equal(PromiseKindEnum.Town, due.Kind);

        // One second more than the time left puts the clock past the due moment, and the short
        // play lets the game notice it.
        Game.Host.Clock.Advance(TimeSpan.FromSeconds(due.SecondsLeft + 1));
        Game.Play(1);
        Assert.Contains(promises.FindPromises(), kept => kept.Name == due.Name && kept.SecondsLeft == 0);

        // Nothing is promised that the player can't pay for.
        foreach (var resource in Game.GoodsFor(town)) Game.Pay(resource, -(int)Game.Owned(resource));
        // Paying the negative of what is owned has emptied the stock of these goods, so the town's
        // promise has to vanish.
        Assert.DoesNotContain(promises.FindPromises(), static promise => promise.Kind == PromiseKindEnum.Town);
    }

    [Fact]
    public void A_town_that_can_be_more_when_it_wishes_again_is_what_the_player_comes_back_for()
    {
        var town = _player.FoundTown();
        var wishes = Wishes.GetAll(town).Count();
        Game.PayGoodsFor(town);
        Game.Do(() => Wishes.Grant(town.UID, 1));
        var next = Game.Get<TownStages>().FindNext(town, wishes - 1)!;
        // One wish is granted, so wishes - 1 are open. Granting those ends at next.Deliveries - 1,
        // one short, so the stage is only reached once the town wishes again.
        town.DeliveryCount = next.Deliveries - wishes;
        var promise = Assert.Single(Game.Get<Promises>().FindDue(3), static promise => promise.Kind == PromiseKindEnum.Town);
        Assert.StartsWith($"A {next.Name.ToLowerInvariant()} on ", promise.Name, StringComparison.Ordinal);
        // TellGift goes by the current count, so the town is lifted to the stage before its gift
        // is compared with the promise made earlier.
        town.DeliveryCount = next.Deliveries;
        Assert.Equal(Game.Get<TownStages>().TellGift(town), promise.Pay);
    }

    [Theory]
    [InlineData(61_000, PromiseKindEnum.Wish)] // Enough iron for one of the two wishes, but not for both.
    [InlineData(1_000_000, PromiseKindEnum.Town)]
    public void A_town_is_only_promised_if_the_player_can_pay_for_all_of_it(int iron, PromiseKindEnum promised)
    {
        var planet = _player.Settle();
        // Two deliveries short of the stage, so both iron wishes are needed for a promise of kind
        // Town. If only one can be paid, the promise falls back to kind Wish.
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
        // The stock is shared out, not counted anew for each town: 20,000 - 15,000 leaves 5,000,
        // too little for the third town, while 35,000 covers both exactly.
        Assert.Equal(promised, Game.Get<Promises>().FindKept([]).Count(static promise => promise.IsFromTown));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(100_000, 0)] // The town pays few quarks for much hydrogen.
    public void A_town_that_pays_little_is_not_promised(int quarks, int promised)
    {
        var town = _player.FoundTown();
        town.DeliveryCount = Game.Get<TownStages>()[^1].Deliveries;
        Game.Pay(Hydrogen, 40_000);
        Game.Pay(Quark, quarks);
        // CanGrant is true in both cases, which proves that the promise is held back because of
        // the poor pay and not for want of hydrogen.
        Assert.Equal((true, promised), (Wishes.CanGrant(town), Game.Get<TownPromises>().FindReady().Count()));
    }

    [Fact]
    public void A_player_who_is_told_of_a_waiting_town_is_led_to_its_wishes()
    {
        var planet = _player.Settle();
        Game.Pay(Iron, 3_000);
        Game.Load(SceneTypeEnum.UI);
        var promise = Assert.Single(Game.Get<Promises>().FindKept([]), static promise => promise.IsFromTown);
        // Listening has to start before the way is taken, or the signal that opens the window
        // would be missed.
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
        // Single fails on no match as well as on two, and ActiveInTree leaves out rows that are
        // hidden.
        Assert.Single(
            window.GetAllInChildren<KeptPromise>(), find => find.Object.ActiveInTree && find.Object.Find<Label>("Name").Text == promise.Name);
    }
}
