namespace Quenvell.Game;

/// <summary>Tells how much the player lacks for a building site or a purchase, and how long they have to wait for it.</summary>
public sealed class PriceOutlook(
    StructureManager structures, StructureSitesSO sites, StructurePlaces places, ResourcesMediator wallet, PlanetSources planets, ExpectedIncome income,
    PlayerStorageManager storage, UpgradesManager upgrades)
{
    /// <summary>Shorter waits aren't mentioned. In seconds.</summary>
    private const int ShortWait = 5 * TimeUtils.SecondsInMinute;

    /// <summary>
    /// Returns the progress of the resource that the player lacks most, since plenty of one resource doesn't replace another. Returns null before the site is
    /// open and after the building is finished.
    /// </summary>
    /// <param name="sought">The resource that the player is led to. It takes precedence while the player lacks it.</param>
    public MissionProgress? Count(StructureTypeEnum structure, ResourceTypeEnum sought = ResourceTypeEnum.None)
    {
        if (!sites.Sites.ContainsKey(structure) || structures.GetDataFromSave(structure) is not { IsFinished: false } data) return null;
        MissionProgress scarcest = default;
        foreach (var (resource, amount) in structures.GetStructureResources(structure))
        {
            var brought = Math.Min(amount, data.Resources.GetValueOrDefault(resource));
            var progress = new MissionProgress(brought, amount, (int)Math.Min(amount - brought, wallet.ReturnResourceValue(resource)));
            if (resource == sought && progress.Target > progress.Reach) return progress;
            if (scarcest.Target == 0 || progress.Target - progress.Reach > scarcest.Target - scarcest.Reach) scarcest = progress;
        }

        return scarcest;
    }

    /// <summary>Returns how much the player has of the resource that they lack most for a purchase, or null if they have everything.</summary>
    public MissionProgress? Count(IReadOnlyDictionary<ResourceTypeEnum, double> price) => FindScarcest(price) is (var resource, > 0)
        ? new MissionProgress(0, (int)price[resource], (int)wallet.ReturnResourceValue(resource))
        : null;

    /// <summary>
    /// Returns a text such as "380 Silicon missing" or "120 paid, 260 Silicon to go" for a site that needs several resources, otherwise an empty text.
    /// </summary>
    public string TellMissing(StructureTypeEnum structure, ResourceTypeEnum sought = ResourceTypeEnum.None)
    {
        if (places.FindSite(structure) is null || structures.GetDataFromSave(structure) is not { } data) return "";
        var price = structures.GetStructureResources(structure);
        if (price.Count < 2) return "";
        var missing = CollectionUtils.ToAmounts(CollectionUtils.SubDictionaryByKeys(price, data.Resources));
        if (missing.TryGetValue(sought, out var amount) && wallet.ReturnResourceValue(sought) < amount) missing = new() { [sought] = amount };
        return TellMissing(missing, data.Resources);
    }

    /// <summary>Returns a text such as "380 Silicon missing", or "You carry enough: fly home".</summary>
    /// <param name="paid">What the player has paid before. The price is only the rest.</param>
    public string TellMissing(IReadOnlyDictionary<ResourceTypeEnum, double> price, IReadOnlyDictionary<ResourceTypeEnum, int>? paid = null)
    {
        var (resource, amount) = FindScarcest(price);
        if (!(amount > 0)) return "";
        var missing = $"{NumberUtils.ToShortScale(Math.Ceiling(amount))} {ResourceTexts.NameOf(resource, amount)}";
        if (storage.GainAtHome(resource) >= amount) return "You carry enough: fly home";
        return paid?.GetValueOrDefault(resource) is > 0 and var part ? $"{NumberUtils.ToShortScale(part)} paid, {missing} to go" : $"{missing} missing";
    }

    /// <summary>Returns a text such as "Oxygen in about 4h 40m" for the resource that takes longest, or an empty text if the player needn't wait.</summary>
    public string TellWait(IReadOnlyDictionary<ResourceTypeEnum, int> missing) =>
        FindSlowest(missing) is var (slowest, _, seconds) ? $"{ResourceTexts.NameOf(slowest)} in {TimeUtils.ToRoughTime(seconds)}" : "";

    /// <summary>Lets a mission wait until the player has this price.</summary>
    public MissionWait WaitFor(IReadOnlyDictionary<ResourceTypeEnum, int> price) => new(() => TellWait(price), () => SecondsTo(price), price);

    /// <summary>Returns a text such as "Sooner with a new Ferrum Core" if a new planet would make the wait much shorter, otherwise an empty text.</summary>
    public string TellShortcut(IReadOnlyDictionary<ResourceTypeEnum, int> missing) =>
        FindSlowest(missing) is var (slowest, amount, _) && planets.Find(slowest, amount - wallet.ReturnResourceValue(slowest)) is { } planet
            ? $"Sooner with a new {planet.PlanetTitle}"
            : "";

    /// <summary>Returns the seconds until the wallet covers the price by itself, or infinity if that takes longer than the longest absence.</summary>
    public double SecondsToOwn(Dictionary<ResourceTypeEnum, int> price)
    {
        if (wallet.CheckIfPlayerHasRequiredResources(price)) return 0;
        var seconds = SecondsTo(price, isAway: true);
        return seconds <= upgrades.LongestAbsence ? Math.Max(1, seconds) : double.PositiveInfinity;
    }

    /// <summary>Returns the seconds until the player has the whole price if they only wait.</summary>
    private double SecondsTo(IReadOnlyDictionary<ResourceTypeEnum, int> price, bool isAway = false) =>
        price.Select(cost => SecondsTo(cost.Key, cost.Value, isAway)).DefaultIfEmpty(double.PositiveInfinity).Max();

    private (ResourceTypeEnum Resource, double Missing) FindScarcest(IReadOnlyDictionary<ResourceTypeEnum, double> price) =>
        price.Select(cost => (cost.Key, Missing: cost.Value - wallet.ReturnResourceValue(cost.Key))).DefaultIfEmpty().MaxBy(static cost => cost.Missing);

    private (ResourceTypeEnum Resource, int Amount, double Seconds)? FindSlowest(IReadOnlyDictionary<ResourceTypeEnum, int> missing)
    {
        var slowest = (Resource: ResourceTypeEnum.None, Amount: 0, Seconds: (double)ShortWait);
        foreach (var (resource, amount) in missing)
            if (SecondsTo(resource, amount, isAway: false) is var seconds && seconds > slowest.Seconds && double.IsFinite(seconds)) slowest = (resource, amount, seconds);

        return slowest.Resource == ResourceTypeEnum.None ? null : slowest;
    }

    private double SecondsTo(ResourceTypeEnum resource, int amount, bool isAway)
    {
        var missing = amount - wallet.ReturnResourceValue(resource);
        return missing <= 0 || Shortages.CanCatch(resource) ? 0 : income.SecondsTo(resource, missing, isAway);
    }
}
