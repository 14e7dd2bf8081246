namespace Quenvell.Tests;

/// <summary>Gives the player what towns wish for.</summary>
internal static class TownVerbs
{
    /// <summary>Returns the resources that the town wishes for.</summary>
    public static ResourceTypeEnum[] GoodsFor(this PlayedGame game, CivilizationData town) =>
        [.. game.Get<TownWishes>().GetAll(town).Select(static wish => wish.DeliveryResourceType).Distinct()];

    /// <summary>Pays the player enough to grant all wishes of the town.</summary>
    public static void PayGoodsFor(this PlayedGame game, CivilizationData town) => game.PayEach(10_000_000, game.GoodsFor(town));
}
