namespace Quenvell.Game;

/// <summary>Tells players which upgrade they will soon be able to pay for without doing anything.</summary>
public sealed class NextUpgrade(UpgradesManager upgrades, ResourcesMediator wallet, ExpectedIncome income) : IPromises
{
    /// <summary>Share of the price from which an upgrade counts as nearly affordable.</summary>
    private const double Near = 0.6;

    private static readonly (UpgradeTypeEnum Upgrade, string Name)[] Names =
    [
        (UpgradeTypeEnum.StorageCapacity, "More storage"), (UpgradeTypeEnum.FlyingSpeed, "More speed"), (UpgradeTypeEnum.CollectRadius, "A wider reach"),
        (UpgradeTypeEnum.PlayerHealth, "More health"), (UpgradeTypeEnum.OfflineTimeInMinutes, "Longer nights"),
    ];

    public IEnumerable<Promise> FindPromises() =>
        Names.Select(next => Announce(next.Upgrade, next.Name)).Where(next => next.SecondsLeft > 0 && next.SecondsLeft <= upgrades.LongestAbsence);

    /// <summary>
    /// Describes an upgrade that new quarks have brought within reach, such as "enough quarks for an upgrade: more storage". Returns an empty text if there is
    /// none.
    /// </summary>
    public string TellUse(double quarks)
    {
        var owned = wallet.ReturnResourceValue(ResourceTypeEnum.Quark);
        var (best, price) = Names.Select(next => (next.Name, Price: PriceOf(next.Upgrade)))
            .Where(next => next.Price > owned - quarks && next.Price * Near <= owned)
            .OrderByDescending(next => next.Price <= owned).ThenByDescending(static next => next.Price).FirstOrDefault();
        return best is null ? "" : $"{(price <= owned ? "enough" : "nearly enough")} quarks for an upgrade: {StringUtils.Uncapitalize(best)}";
    }

    private Promise Announce(UpgradeTypeEnum upgrade, string name) =>
        new(PromiseKindEnum.Upgrade, name, "You can pay it now", SecondsToPay(upgrade));

    private double SecondsToPay(UpgradeTypeEnum upgrade)
    {
        var missing = PriceOf(upgrade) - wallet.ReturnResourceValue(ResourceTypeEnum.Quark);
        return missing <= 0 ? 0 : income.SecondsTo(ResourceTypeEnum.Quark, missing, isAway: true);
    }

    /// <summary>Price in quarks. It is infinite if there is no next level or if the player lacks tachyons.</summary>
    private double PriceOf(UpgradeTypeEnum upgrade)
    {
        var (levels, level) = (upgrades.Levels(upgrade), upgrades.GetUpgradeLevel(upgrade));
        return levels.CanAdvance(level) && wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, levels.TachyonCostAfter(level))
            ? levels.QuarkCostAfter(level)
            : double.PositiveInfinity;
    }
}
