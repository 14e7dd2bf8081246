namespace Quenvell.Game;

/// <summary>Sells levels of upgrades. Whatever a button shows, nobody gets a level that they can't pay.</summary>
public sealed class UpgradeSale(ResourcesMediator resources, EconomyMediator economy)
{
    /// <summary>The price of the next level in quarks for something that stands there: it grows with the distance.</summary>
    public int QuarkCostAt(Vector3 place, IUpgradeLevels levels, int level) =>
        (int)MathF.Round(economy.GetBasicScaleValue(levels.QuarkCostAfter(level), place.Length()));

    /// <param name="levels">The upgrade.</param>
    /// <param name="level">The level that the player has.</param>
    /// <param name="quarkCost">The price of the next one, which for some upgrades depends on the place.</param>
    public bool CanBuy(IUpgradeLevels levels, int level, int quarkCost) =>
        levels.CanAdvance(level)
        && resources.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Quark, quarkCost)
        && resources.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, levels.TachyonCostAfter(level));

    /// <summary>Takes the price of the next level, unless the player can't pay it. The level itself is the caller's to raise.</summary>
    public bool TryPay(IUpgradeLevels levels, int level, int quarkCost) =>
        levels.CanAdvance(level) && resources.TryPay(new Dictionary<ResourceTypeEnum, int>
        {
            [ResourceTypeEnum.Quark] = quarkCost,
            [ResourceTypeEnum.Tachyon] = levels.TachyonCostAfter(level),
        });
}
