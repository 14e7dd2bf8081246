/*
 * Checks the sale of upgrades without their window: who can buy, what is taken, and how prices
 * depend on place and level. Two tests replace the configuration with three short levels to have
 * known prices; the last one reads the game's own and checks its form.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class UpgradesManagerTest
{
    /// <summary>
    /// The index is the level: level 0 is free and gives 2, level 1 costs 50 and gives 3, level 2
    /// costs 120 and a tachyon and gives 4.5.
    /// </summary>
    private static readonly TestBindings ThreeLevels = new(bind => bind.Given(new UpgradesConfigurationSO
    {
        Upgrades = Enum.GetValues<UpgradeTypeEnum>().ToDictionary(static upgrade => upgrade, static _ => new UpgradeConfigurationSO
        {
            AdvanceLevelCosts = [0, 50, 120],
            NextLevelBoostValues = [2, 3, 4.5f],
            NextLevelTachyonValues = [0, 0, 1],
        }),
    }));

    [Fact]
    public void A_level_is_sold_only_to_a_player_who_can_pay()
    {
        using var game = new PlayedGame(ThreeLevels);
        var upgrades = game.Get<UpgradesManager>();
        var heard = new List<float>();
        // Reads the value while the signal is being sent, so it must already be the new one by
        // then.
        game.Get<SignalBus>().Subscribe<UpgradeElementItemSignal>(() => heard.Add(upgrades.GetUpgradeValue(UpgradeTypeEnum.FlyingSpeed)));

        // Asks whether the level is for sale, then clicks three times; the list holds all values
        // heard so far, so a surplus purchase would show there and in the wallet.
        void Expect(bool forSale, double quarks, double tachyons, params float[] bought)
        {
            Assert.Equal(forSale, upgrades.CanBuy(UpgradeTypeEnum.FlyingSpeed));
            // Clicks can be faster than the update of the button.
            for (var click = 0; click < 3; click++) game.Do(() => upgrades.Buy(UpgradeTypeEnum.FlyingSpeed));
            Assert.Equal((quarks, tachyons), (game.Owned(Quark), game.Owned(Tachyon)));
            Assert.Equal(bought, heard);
        }

        game.Pay(Quark, 49);
        Expect(forSale: false, 49, 0);
        game.Pay(Quark, 51);
        // 49 and 51 make 100; one level takes 50, and the other 50 don't cover the 120 for the
        // next.
        Expect(forSale: true, 50, 0, 3);
        game.Pay(Quark, 100);
        // The 150 quarks would do, but the tachyon is missing.
        Expect(forSale: false, 150, 0, 3);
        game.Pay(Tachyon, 5);
        Expect(forSale: true, 30, 4, 3, 4.5f);
        game.Pay(Quark, 1_000);
        // The highest level is reached, so no wealth buys more.
        Expect(forSale: false, 1_030, 4, 3, 4.5f);

        game.Restart();
        Assert.Equal(4.5f, game.Get<UpgradesManager>().GetUpgradeValue(UpgradeTypeEnum.FlyingSpeed));
    }

    [Fact]
    public void Upgrades_cost_more_far_from_the_middle()
    {
        using var game = new PlayedGame(ThreeLevels);
        var sale = game.Get<UpgradeSale>();
        var speeds = game.Get<UpgradesManager>().Levels(UpgradeTypeEnum.FlyingSpeed);
        // Near the middle the price is the configured 50; 10,500 away, the 120 of level 2 has
        // become 1,200.
        Assert.Equal((50, 1_200), (sale.StateAt(Vector3.UnitX * 100, speeds, 0).QuarkCost, sale.StateAt(Vector3.UnitZ * 10_500, speeds, 1).QuarkCost));
    }

    [Fact]
    public void Every_upgrade_has_a_price_for_each_of_its_levels_and_none_falls()
    {
        using var game = new PlayedGame();
        Assert.All(Enum.GetValues<UpgradeTypeEnum>().Skip(1), upgrade =>
        {
            var levels = game.Get<UpgradesManager>().Levels(upgrade);
            // Level 0 has an entry too, hence one more than the highest level.
            Assert.Equal((levels.HighestLevel + 1, levels.HighestLevel + 1), (levels.AdvanceLevelCosts.Length, levels.NextLevelTachyonValues.Length));
            Assert.Equal(levels.AdvanceLevelCosts.Order(), levels.AdvanceLevelCosts);
        });
    }
}
