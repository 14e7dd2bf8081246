namespace Quenvell.Tests;

internal static class UpgradeVerbs
{
    /// <summary>Gives the player what the upgrade costs, and buys all its levels.</summary>
    public static void BuyAll(this PlayedGame game, UpgradeTypeEnum upgrade) => game.Do(() =>
    {
        var upgrades = game.Get<UpgradesManager>();
        game.PayEach(10_000_000, ResourceTypeEnum.Quark, ResourceTypeEnum.Tachyon);
        while (upgrades.CanBuy(upgrade)) upgrades.Buy(upgrade);
    });
}
