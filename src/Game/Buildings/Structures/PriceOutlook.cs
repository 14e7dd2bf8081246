namespace Quenvell.Game;

/// <summary>Tells how long the player has to wait until they can pay a price.</summary>
public sealed class PriceOutlook(
    ResourcesMediator wallet, PlanetSources planets, ExpectedIncome income, Machines machines, UpgradesManager upgrades)
{
    /// <summary>Returns a text such as "Oxygen in about 4h 40m" for the resource that takes longest, or an empty text if the player needn't wait.</summary>
    public string TellWait(IReadOnlyDictionary<ResourceTypeEnum, int> missing) =>
        FindSlowest(missing) is var (slowest, _, seconds) ? $"{ResourceTexts.TitleOf(slowest)} in {TimeUtils.ToRoughTime(seconds)}" : "";

    /// <summary>Lets a mission wait until the player has this price.</summary>
    public MissionWait WaitFor(IReadOnlyDictionary<ResourceTypeEnum, int> price) => new(() => TellWait(price), () => SecondsTo(price), price);

    /// <summary>Returns a text such as "Sooner with a new Ferrum Core" if a new planet would make the wait much shorter, otherwise an empty text.</summary>
    public string TellShortcut(IReadOnlyDictionary<ResourceTypeEnum, int> missing) =>
        FindSlowest(missing) is var (slowest, amount, _) && planets.Find(slowest, amount - wallet.ReturnResourceValue(slowest)) is { } planet
            ? $"Sooner with a new {planet.PlanetTitle}"
            : "";

    /// <summary>
    /// Returns the seconds until the wallet covers the price by itself, with what machines are making now. Infinity if that takes longer than the longest
    /// absence.
    /// </summary>
    public double SecondsToOwn(Dictionary<ResourceTypeEnum, int> price)
    {
        if (wallet.CheckIfPlayerHasRequiredResources(price)) return 0;
        var longest = 1.0;
        foreach (var (resource, amount) in price)
        {
            longest = Math.Max(longest, Math.Min(SecondsTo(resource, amount, isAway: true), SecondsToMake(resource, amount)));
        }

        return longest <= upgrades.LongestAbsence ? longest : double.PositiveInfinity;
    }

    private double SecondsToMake(ResourceTypeEnum resource, int amount) =>
        machines.FindMaker(resource)?.SecondsToBring(amount - wallet.ReturnResourceValue(resource)) ?? double.PositiveInfinity;

    /// <summary>Returns the seconds until the player has the whole price if they only wait.</summary>
    private double SecondsTo(IReadOnlyDictionary<ResourceTypeEnum, int> price)
    {
        var longest = price.Count == 0 ? double.PositiveInfinity : 0;
        foreach (var (resource, amount) in price) longest = Math.Max(longest, SecondsTo(resource, amount, isAway: false));
        return longest;
    }

    private (ResourceTypeEnum Resource, int Amount, double Seconds)? FindSlowest(IReadOnlyDictionary<ResourceTypeEnum, int> missing)
    {
        var slowest = (Resource: ResourceTypeEnum.None, Amount: 0, Seconds: 0d);
        foreach (var (resource, amount) in missing)
        {
            var seconds = SecondsTo(resource, amount, isAway: false);
            if (seconds > slowest.Seconds && double.IsFinite(seconds)) slowest = (resource, amount, seconds);
        }

        return slowest.Resource == ResourceTypeEnum.None ? null : slowest;
    }

    private double SecondsTo(ResourceTypeEnum resource, int amount, bool isAway)
    {
        var missing = amount - wallet.ReturnResourceValue(resource);
        return missing <= 0 || Shortages.CanCatch(resource) ? 0 : income.SecondsTo(resource, missing, isAway);
    }
}
