namespace Quenvell.Game;

/// <summary>Tells players which upgrade they will soon be able to pay for without doing anything.</summary>
public sealed class NextUpgrade(UpgradesManager upgrades, PlayerHealthManager health, ResourcesMediator wallet, ExpectedIncome income) : IPromises
{
    internal static readonly (UpgradeTypeEnum Upgrade, string Name)[] Names =
    [
        (UpgradeTypeEnum.StorageCapacity, "More storage"), (UpgradeTypeEnum.FlyingSpeed, "More speed"), (UpgradeTypeEnum.CollectRadius, "A wider reach"),
        (UpgradeTypeEnum.PlayerHealth, "More health"), (UpgradeTypeEnum.OfflineTimeInMinutes, "Longer nights"),
    ];

    private ((UpgradeTypeEnum Upgrade, string Name) Next, int Level)? _reached;

    private IEnumerable<(UpgradeTypeEnum Upgrade, string Name)> Offered =>
        Names.Where(next => next.Upgrade != UpgradeTypeEnum.PlayerHealth || health.KnowsDanger);

    public IEnumerable<Promise> FindPromises() =>
        Offered.Select(Announce).Where(next => next.SecondsLeft > 0 && next.SecondsLeft <= upgrades.LongestAbsence);

    /// <summary>Remembers the most expensive upgrade that the player can pay for only because of these new quarks.</summary>
    public void Reach(double quarks)
    {
        var owned = wallet.ReturnResourceValue(ResourceTypeEnum.Quark);
        _reached = FindDearest(owned - quarks, owned) is { } dearest ? (dearest, upgrades.GetUpgradeLevel(dearest.Upgrade)) : null;
    }

    /// <summary>
    /// Names the most expensive upgrade that the player could pay for only with these additional quarks, as in "more speed". Empty if there is none.
    /// </summary>
    public string TellWithin(double quarks)
    {
        var owned = wallet.ReturnResourceValue(ResourceTypeEnum.Quark);
        return StringUtils.Uncapitalize(FindDearest(owned, owned + quarks)?.Name ?? "");
    }

    /// <summary>Returns the remembered upgrade, or null once the player has bought it or spent the quarks on something else.</summary>
    public Promise? FindReached() =>
        _reached is var (next, level) && level == upgrades.GetUpgradeLevel(next.Upgrade) && SecondsToPay(next.Upgrade) == 0 ? Announce(next) : null;

    /// <summary>Text such as "more health, 6 to go" about the upgrade that is closest to its last level. At least one must still have levels left.</summary>
    public string TellNearlyDone()
    {
        var (name, left) = Names
            .Select(next => (next.Name, Left: upgrades.Levels(next.Upgrade).HighestLevel - upgrades.GetUpgradeLevel(next.Upgrade)))
            .Where(static next => next.Left > 0).MinBy(static next => next.Left);
        return $"{StringUtils.Uncapitalize(name)}, {left} to go";
    }

    /// <summary>Returns the most expensive upgrade that costs more than one number of quarks, but not more than the other. Null if there is none.</summary>
    private (UpgradeTypeEnum Upgrade, string Name)? FindDearest(double tooFew, double enough)
    {
        var reached = Offered.Where(next => PriceOf(next.Upgrade) is var price && price <= enough && price > tooFew).ToList();
        return reached.Count == 0 ? null : reached.MaxBy(next => PriceOf(next.Upgrade));
    }

    private Promise Announce((UpgradeTypeEnum Upgrade, string Name) next) =>
        new(PromiseKindEnum.Upgrade, next.Name, "Now you have enough quarks for it", SecondsToPay(next.Upgrade));

    private double SecondsToPay(UpgradeTypeEnum upgrade)
    {
        var missing = PriceOf(upgrade) - wallet.ReturnResourceValue(ResourceTypeEnum.Quark);
        return missing <= 0 ? 0 : income.SecondsTo(ResourceTypeEnum.Quark, missing, isAway: true);
    }

    /// <summary>Price in quarks. It is infinite if there is no next level or if the player lacks tachyons.</summary>
    private double PriceOf(UpgradeTypeEnum upgrade)
    {
        var next = upgrades.StateOf(upgrade);
        return next.CanAdvance && wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, next.TachyonCost)
            ? next.QuarkCost
            : double.PositiveInfinity;
    }
}
