namespace Quenvell.Game;

/// <summary>Checks and takes the price of upgrades, independently of what a button shows.</summary>
public sealed class UpgradeSale(ResourcesMediator wallet, EconomyMediator economy)
{
    /// <summary>Returns the upgrade of an object at this place. Its price grows with the distance from the middle of the world.</summary>
    public UpgradeState StateAt(Vector3 place, UpgradeLevelsSO levels, int level) =>
        new(levels, level, (int)MathF.Round(economy.GetBasicScaleValue(levels.QuarkCostAfter(level), place.Length())));

    public bool CanBuy(UpgradeState upgrade) =>
        upgrade.CanAdvance
        && wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Quark, upgrade.QuarkCost)
        && wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, upgrade.TachyonCost);

    /// <summary>Takes the price of the next level if the player can pay it. The caller must then raise the level.</summary>
    public bool TryPay(UpgradeState upgrade) => upgrade.CanAdvance && wallet.TryPay(new Dictionary<ResourceTypeEnum, int>
    {
        [ResourceTypeEnum.Quark] = upgrade.QuarkCost,
        [ResourceTypeEnum.Tachyon] = upgrade.TachyonCost,
    });
}
