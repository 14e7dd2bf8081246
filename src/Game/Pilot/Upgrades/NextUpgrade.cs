namespace Quenvell.Game;

/// <summary>Announces the player's next upgrade that comes within reach by itself.</summary>
public sealed class NextUpgrade(UpgradesManager upgrades, ResourcesMediator wallet, ExpectedIncome income) : IPromises
{
    private static readonly (UpgradeTypeEnum Upgrade, string Name)[] Names =
    [
        (UpgradeTypeEnum.StorageCapacity, "More storage"), (UpgradeTypeEnum.FlyingSpeed, "More speed"), (UpgradeTypeEnum.CollectRadius, "A wider reach"),
        (UpgradeTypeEnum.PlayerHealth, "More health"), (UpgradeTypeEnum.OfflineTimeInMinutes, "Longer nights"),
    ];

    public IEnumerable<Promise> FindPromises() =>
        Names.Select(next => Announce(next.Upgrade, next.Name)).Where(next => next.SecondsLeft > 0 && next.SecondsLeft <= upgrades.LongestAbsence);

    private Promise Announce(UpgradeTypeEnum upgrade, string name)
    {
        var seconds = SecondsToPay(upgrades.Levels(upgrade), upgrades.GetUpgradeLevel(upgrade));
        return new Promise(PromiseKindEnum.Upgrade, name, "You can pay it now", seconds);
    }

    private double SecondsToPay(IUpgradeLevels levels, int level)
    {
        if (!levels.CanAdvance(level) || !wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, levels.TachyonCostAfter(level)))
            return double.PositiveInfinity;
        var missing = levels.QuarkCostAfter(level) - wallet.ReturnResourceValue(ResourceTypeEnum.Quark);
        return missing <= 0 ? 0 : income.SecondsTo(ResourceTypeEnum.Quark, missing, isAway: true);
    }
}
