namespace Quenvell.Game;

/// <summary>Finds levels of the pilot's suit for golden capsules.</summary>
public sealed class CapsuleUpgrades(UpgradesManager upgrades)
{
    /// <summary>Levels that cost fewer quarks are no treasure.</summary>
    private const int LeastPrice = 20_000;

    /// <summary>Levels that cost more than this many times the cheapest one have to be earned.</summary>
    private const int MostTimesCheapest = 2;

    /// <summary>
    /// Returns the next level of each upgrade that is a treasure. The last level of each upgrade is a leap, which the player has to earn.
    /// </summary>
    public IEnumerable<UpgradeDropRewardData> FindTreasures()
    {
        var levels = NextUpgrade.Names
            .Where(next => upgrades.GetUpgradeLevel(next.Upgrade) + 1 < upgrades.Levels(next.Upgrade).HighestLevel)
            .Select(next => (Price: upgrades.Levels(next.Upgrade).QuarkCostAfter(upgrades.GetUpgradeLevel(next.Upgrade)), next.Upgrade, next.Name))
            .ToList();
        var cheapest = levels.Select(static level => level.Price).DefaultIfEmpty().Min();
        if (cheapest < LeastPrice) return [];
        return levels.FindAll(level => level.Price <= MostTimesCheapest * cheapest).Select(static level => new UpgradeDropRewardData
        {
            Upgrade = level.Upgrade,
            Name = level.Name,
            Price = level.Price,
            ResourceType = ResourceTypeEnum.None,
            VisualPrefab = "Capsules/UpgradeDrop.xml",
            Light = "#FFD469",
        });
    }
}
