namespace Quenvell.Game;

/// <summary>Chooses a level of the pilot's suit as the treasure of a golden capsule.</summary>
public sealed class CapsuleUpgrades(UpgradesManager upgrades)
{
    /// <summary>Levels that cost fewer quarks are no treasure.</summary>
    private const int LeastPrice = 20_000;

    /// <summary>
    /// Returns the cheapest next level, or null if that costs too little. The last level of each upgrade is a leap, which the player has to earn.
    /// </summary>
    public UpgradeDropRewardData? Next()
    {
        var (price, upgrade, name) = NextUpgrade.Names
            .Where(next => upgrades.GetUpgradeLevel(next.Upgrade) + 1 < upgrades.Levels(next.Upgrade).HighestLevel)
            .Select(next => (upgrades.Levels(next.Upgrade).QuarkCostAfter(upgrades.GetUpgradeLevel(next.Upgrade)), next.Upgrade, next.Name))
            .DefaultIfEmpty().Min();
        return price < LeastPrice ? null : new UpgradeDropRewardData
        {
            Upgrade = upgrade,
            Name = name,
            Note = $"Saves you {ResourceTexts.Tell(ResourceTypeEnum.Quark, price)}",
            ResourceType = ResourceTypeEnum.None,
            VisualPrefab = "Capsules/UpgradeDrop.xml",
            Light = "#FFD469",
        };
    }
}
