namespace Quenvell.Game;

/// <summary>Checks and takes the price of upgrades, independently of what a button shows.</summary>
public sealed class UpgradeSale(ResourcesMediator wallet, EconomyMediator economy)
{
    /// <summary>The player owns at least this many times a small price.</summary>
    private const int Plenty = 5;

    /// <summary>Price of the next level in quarks for an object at this place. It grows with the distance from the middle of the world.</summary>
    public int QuarkCostAt(Vector3 place, IUpgradeLevels levels, int level) =>
        (int)MathF.Round(economy.GetBasicScaleValue(levels.QuarkCostAfter(level), place.Length()));

    /// <param name="quarkCost">Price of the next level in quarks, which may depend on a place.</param>
    public bool CanBuy(IUpgradeLevels levels, int level, int quarkCost) =>
        levels.CanAdvance(level)
        && wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Quark, quarkCost)
        && wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, levels.TachyonCostAfter(level));

    /// <summary>Whether the next level costs so little that the player can buy several at one press. Tachyons are always scarce.</summary>
    public bool IsSmall(int quarkCost, int tachyonCost) =>
        tachyonCost == 0 && wallet.ReturnResourceValue(ResourceTypeEnum.Quark) >= (double)quarkCost * Plenty;

    /// <summary>Takes the price of the next level if the player can pay it. The caller must then raise the level.</summary>
    public bool TryPay(IUpgradeLevels levels, int level, int quarkCost) =>
        levels.CanAdvance(level) && wallet.TryPay(new Dictionary<ResourceTypeEnum, int>
        {
            [ResourceTypeEnum.Quark] = quarkCost,
            [ResourceTypeEnum.Tachyon] = levels.TachyonCostAfter(level),
        });
}
