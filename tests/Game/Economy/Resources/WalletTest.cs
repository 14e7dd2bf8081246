/*
 * Checks the rules of the player's wallet: its content at the start, the limits of a balance,
 * payments, boosters, discoveries and what a save keeps. The tests send payments and signals into
 * a played game, then compare the balances and the signals that come back. Views hear of a change
 * only with a later tick, so tests that count those signals tick the game before they read them.
 * Restarts show what is saved, and the last test guards the catalogue that must know each
 * resource.
 */
using static Quenvell.Game.ResourceOperationTypeEnum;
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class WalletTest
{
    [Fact]
    public void A_new_game_starts_with_three_skipits()
    {
        using var game = new PlayedGame();
        var owned = game.Get<ResourcesMediator>().GetPlayerResources();
        // The wallet has an entry for each resource, even at a balance of 0. The value None is the
        // one left out.
        Assert.Equal(Enum.GetValues<ResourceTypeEnum>().Length - 1, owned.Count);
        Assert.Equal([new(Skipits, 3)], owned.Where(balance => balance.Value != 0));
    }

    [Fact]
    public void A_resource_that_came_later_joins_a_saved_wallet()
    {
        using var game = new PlayedGame();
        // Removing the entry gives a save that does not know this resource. The load has to add it
        // with 0 and still keep the quark.
        game.Get<ResourcesManager>().Resources.Remove(SeO2);
        game.Pay(Quark, 1);
        game.Restart();
        Assert.Equal((0, 1), (game.Get<ResourcesMediator>().GetPlayerResources()[SeO2], game.Owned(Quark)));
    }

    /// <summary>
    /// Starting from 10, adding stops at 0 and at the greatest finite number: 10 - 40 gives 0. Set
    /// takes the value as it stands, even -2. None changes nothing and tells no view.
    /// </summary>
    [Theory]
    [InlineData(Add, 5, 15)]
    [InlineData(Add, -4, 6)]
    [InlineData(Add, -40, 0)]
    [InlineData(Add, double.PositiveInfinity, double.MaxValue)]
    [InlineData(Set, -2, -2)]
    [InlineData(ResourceOperationTypeEnum.None, 5, 10)]
    public void Balances_stay_within_their_limits(ResourceOperationTypeEnum operation, double value, double balance)
    {
        using var game = new PlayedGame();
        game.Pay(Quark, 10);
        // The signal for the first ten quarks has to be out before listening starts, or it would
        // be counted too.
        game.Tick();
        var told = game.Listen<UpdateResourceViewsSignal>();
        game.Fire(new ResourceSignal { ResourceOperationType = operation, ResourceType = Quark, Value = value });
        game.Tick();
        Assert.Equal(balance, game.Owned(Quark));
        Assert.Equal(operation == ResourceOperationTypeEnum.None ? [] : [balance], told.Select(signal => signal.ResourceValue));
    }

    [Fact]
    public void A_price_is_paid_as_a_whole_or_not_at_all()
    {
        using var game = new PlayedGame();
        var resources = game.Get<ResourcesMediator>();
        game.Pay(Quark, 10);
        game.Pay(Nucleon, 4);
        game.Tick();
        var told = new List<(ResourceTypeEnum, double, double)>();
        // Notes both balances at the moment a view is told. Both notes must read 4 and 0, which
        // shows that the whole price is taken before the first view hears of it.
        game.Get<SignalBus>().Subscribe<UpdateResourceViewsSignal>(signal => told.Add((signal.ResourceType, game.Owned(Quark), game.Owned(Nucleon))));

        // A handler of the expense may try to spend as well.
        game.Get<SignalBus>().Subscribe<SpendResourcesDailyTaskSignal>(() => Assert.False(resources.TryPay(Quark, 5)));
        game.Do(() =>
        {
            // There are enough quarks, but one nucleon too few. The refusal must not take the
            // quarks, or the next price of 6 could not leave 4.
            Assert.False(resources.TryPay(new Dictionary<ResourceTypeEnum, int> { [Quark] = 10, [Nucleon] = 5 }));
            // This leaves 4 quarks, so a handler of the expense that asks for 5 is refused. It
            // would succeed if the signal went out before the price was taken. The price of 0
            // tachyons causes no signal to the views.
            Assert.True(resources.TryPay(new Dictionary<ResourceTypeEnum, int> { [Quark] = 6, [Nucleon] = 4, [Tachyon] = 0 }));
            Assert.True(resources.TryPay(new Dictionary<ResourceTypeEnum, int>()));
            // Nothing is told within the same action; the signals follow in the ticks below.
            Assert.Empty(told);
        });
        game.Tick(2);
        Assert.Equal([(Quark, 4, 0), (Nucleon, 4, 0)], told);
        Assert.Empty(game.Log.Warnings);
    }

    [Fact]
    public void The_wallet_ignores_payments_without_a_resource()
    {
        using var game = new PlayedGame();
        game.Pay(ResourceTypeEnum.None, 5);
        game.Fire(new BonusResourceSignal { Value = 5 });
        Assert.DoesNotContain(ResourceTypeEnum.None, game.Get<ResourcesMediator>().GetPlayerResources().Keys);
    }

    [Fact]
    public void A_booster_multiplies_income_until_it_ends_also_while_the_game_is_closed()
    {
        using var game = new PlayedGame();
        // The factor is 4 for 300 seconds. Of 5 quarks the player gets 20 and then pays 5 at the
        // plain price, which leaves 15. Tachyons and the bonus are not multiplied.
        game.Fire(new RegisterTimeSignal { UID = "Boost4", Id = CompletedActionTypeEnum.Boost, Duration = 300 });
        game.Pay(Quark, 5);
        game.Pay(Quark, -5);
        game.Pay(Tachyon, 5);
        game.Fire(new BonusResourceSignal { ResourceType = Nucleon, Value = 5 });
        Assert.Equal((15, 5, 5), (game.Owned(Quark), game.Owned(Tachyon), game.Owned(Nucleon)));

        // The 100 seconds away count, but the booster still runs: 15 + 20 = 35.
        game.Restart(away: TimeSpan.FromSeconds(100));
        game.Pay(Quark, 5);
        Assert.Equal(35, game.Owned(Quark));

        // Now the 300 seconds are over, so 5 quarks add just 5.
        game.LetPass(TimeSpan.FromSeconds(300));
        game.Pay(Quark, 5);
        Assert.Equal(40, game.Owned(Quark));
    }

    [Fact]
    public void A_booster_goes_on_when_the_clock_was_set_back_a_second()
    {
        using var game = new PlayedGame();
        game.Fire(new RegisterTimeSignal { UID = "Boost4", Id = CompletedActionTypeEnum.Boost, Duration = 300 });
        // The clock now stands before the start of the booster. That must not end it, so 5 quarks
        // still give 20.
        game.Restart(away: TimeSpan.FromSeconds(-1));
        game.Pay(Quark, 5);
        Assert.Equal(20, game.Owned(Quark));
    }

    [Fact]
    public void An_operation_is_an_expense_when_its_first_amount_is_one()
    {
        using var game = new PlayedGame();
        var spent = game.Listen<SpendResourcesDailyTaskSignal>();
        // The order of the entries matters: only the first amount decides. Here it is a gain, so
        // the three nucleons spent are not reported.
        game.Fire(new ResourcesSignal { ResourceOperationType = Add, Resources = new() { [Quark] = 10, [Nucleon] = -3 } });
        Assert.Empty(spent);
        // With the loss in front, the whole operation is reported, including the gain of 10.
        game.Fire(new ResourcesSignal { ResourceOperationType = Add, Resources = new() { [Nucleon] = -3, [Quark] = 10 } });
        // The report holds whole numbers and cuts off the fraction, so -2.9 becomes -2.
        game.Pay(Quark, -2.9);
        Assert.Equal([-3, 10, -2], spent.SelectMany(signal => signal.Resource.Values));
    }

    [Fact]
    public void Discoveries_are_told_to_the_tables_and_kept()
    {
        using var game = new PlayedGame();
        var resources = game.Listen<UnlockResourceSignal>();
        var bosons = game.Listen<UnlockBosonSignal>();
        var isotopes = game.Listen<UnlockIsotopeSignal>();
        // The second quark tells the table of resources nothing new, yet the boson is told twice.
        // The isotope goes to a table of its own, and the tachyon appears in none of the three.
        foreach (var resource in new[] { Quark, H2S, Selenium78, Tachyon, Quark }) game.Pay(resource, 1);
        Assert.Equal([Quark, H2S], resources.Select(signal => signal.ResourceType));
        Assert.Equal([BosonTypeEnum.Charm, BosonTypeEnum.Charm], bosons.Select(signal => signal.BosonType));
        Assert.Equal([IsotopeTypeEnum.Selenium_78], isotopes.Select(signal => signal.IsotopeType));

        game.Restart();
        Assert.Equal([Quark, H2S], game.Get<ResourcesMediator>().GetPlayerDiscoveredResources());
    }

    [Fact]
    public void The_wallet_is_kept_from_the_first_lesson_on_and_survives_the_loss_of_finished_lessons_as_the_load_does()
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        game.Pay(Quark, 10);
        game.Restart();
        Assert.Equal(10, game.Owned(Quark));

        // Marks a lesson as finished, so that the save has something to lose when its files are
        // deleted below.
        game.Do(() => game.Get<TutorialManager>().AddElementToSave(new TutorialData { TutorialType = TutorialTypeEnum.WelcomeTutorial }));
        game.Carry(Quark, 3);
        // The files of the lessons vanish during the restart. The load has to go on without them
        // and keep both the wallet and the particles the player carries.
        game.Restart(meanwhile: () => Array.ForEach(Directory.GetFiles(game.Host.Folders.Saves, "Tutorials*"), File.Delete));
        Assert.False(game.Get<TutorialManager>().IsTutorialDone(TutorialTypeEnum.WelcomeTutorial));
        Assert.Equal((10, 3), (game.Owned(Quark), game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount));
        // The loss must show up as exactly one error in the log.
        Assert.Single(game.Log.TakeErrors());
    }

    [Fact]
    public void Every_resource_is_in_the_catalogue()
    {
        using var game = new PlayedGame();
        var catalogue = game.Get<ResourcesDetailsSO>();
        // None is included here, unlike in the wallet. A new resource has to be added to both
        // tables of the catalogue.
        var all = Enum.GetValues<ResourceTypeEnum>().ToHashSet();
        Assert.Equal(all, catalogue.Resources.Keys.ToHashSet());
        Assert.Equal(all, catalogue.ResourcesDetails.Keys.ToHashSet());
        // An isotope in the catalogue also needs a counterpart in the table of isotopes, or its
        // discovery could not be told.
        Assert.All(
            catalogue.Resources.Where(pair => pair.Value.ResourceGroupType == ResourceGroupTypeEnum.Isotopes),
            pair => Assert.NotNull(ResourceDiscovery.IsotopeOf(pair.Key)));
    }
}
