namespace Quenvell.Game;

/// <summary>Announces the player's next upgrade that comes within reach by itself.</summary>
public sealed class NextUpgrade(UpgradesManager upgrades, ResourcesMediator wallet, ExpectedIncome income) : IPromises
{
    /// <summary>Of the price: who has that much is nearly there.</summary>
    private const double Near = 0.6;

    private static readonly (UpgradeTypeEnum Upgrade, string Name)[] Names =
    [
        (UpgradeTypeEnum.StorageCapacity, "More storage"), (UpgradeTypeEnum.FlyingSpeed, "More speed"), (UpgradeTypeEnum.CollectRadius, "A wider reach"),
        (UpgradeTypeEnum.PlayerHealth, "More health"), (UpgradeTypeEnum.OfflineTimeInMinutes, "Longer nights"),
    ];

    public IEnumerable<Promise> FindPromises() =>
        Names.Select(next => Announce(next.Upgrade, next.Name)).Where(next => next.SecondsLeft > 0 && next.SecondsLeft <= upgrades.LongestAbsence);

    /// <summary>"enough quarks for an upgrade: more storage", or "nearly enough", which so many quarks that came in have brought about. Or nothing.</summary>
    public string TellUse(double quarks)
    {
        var owned = wallet.ReturnResourceValue(ResourceTypeEnum.Quark);
        var (best, price) = Names.Select(next => (next.Name, Price: PriceOf(next.Upgrade)))
            .Where(next => next.Price > owned - quarks && next.Price * Near <= owned)
            .OrderByDescending(next => next.Price <= owned).ThenByDescending(static next => next.Price).FirstOrDefault();
        return best is null ? "" : $"{(price <= owned ? "enough" : "nearly enough")} quarks for an upgrade: {char.ToLowerInvariant(best[0])}{best[1..]}";
    }

    private Promise Announce(UpgradeTypeEnum upgrade, string name) =>
        new(PromiseKindEnum.Upgrade, name, "You can pay it now", SecondsToPay(upgrade));

    private double SecondsToPay(UpgradeTypeEnum upgrade)
    {
        var missing = PriceOf(upgrade) - wallet.ReturnResourceValue(ResourceTypeEnum.Quark);
        return missing <= 0 ? 0 : income.SecondsTo(ResourceTypeEnum.Quark, missing, isAway: true);
    }

    /// <summary>In quarks. Infinite after the last level, or while the player lacks the tachyons for it.</summary>
    private double PriceOf(UpgradeTypeEnum upgrade)
    {
        var (levels, level) = (upgrades.Levels(upgrade), upgrades.GetUpgradeLevel(upgrade));
        return levels.CanAdvance(level) && wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, levels.TachyonCostAfter(level))
            ? levels.QuarkCostAfter(level)
            : double.PositiveInfinity;
    }
}
