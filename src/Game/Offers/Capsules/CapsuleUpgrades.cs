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
            .Select(next => (State: upgrades.StateOf(next.Upgrade), next.Upgrade, next.Name))
            .Where(static next => next.State.Level + 1 < next.State.Levels.HighestLevel)
            .Select(static next => (Price: next.State.QuarkCost, next.Upgrade, next.Name))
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
