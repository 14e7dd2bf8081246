namespace Quenvell.Game;

/// <summary>How far the player is from what a building site or a purchase costs, and how long the rest takes him.</summary>
public sealed class PriceOutlook(
    StructureManager structures, StructureSitesSO sites, StructurePlaces places, ResourcesMediator resources, PlanetSources planets, ExpectedIncome income,
    PlayerStorageManager storage, UpgradesManager upgrades)
{
    /// <summary>Nobody needs to be told of less.</summary>
    private const int ShortWait = 5 * TimeUtils.SecondsInMinute;

    /// <summary>
    /// How much the site has, and the player owns, of what he lacks most: plenty of one thing brings him no nearer to another. Null before the site is open,
    /// and once the building stands.
    /// </summary>
    /// <param name="structure">What is built there.</param>
    /// <param name="sought">What he is led to, which counts first as long as he lacks it.</param>
    public MissionProgress? Count(StructureTypeEnum structure, ResourceTypeEnum sought = ResourceTypeEnum.None)
    {
        if (!sites.Sites.ContainsKey(structure) || structures.GetDataFromSave(structure) is not { IsFinished: false } data) return null;
        MissionProgress scarcest = default;
        foreach (var (resource, amount) in structures.GetStructureResources(structure))
        {
            var brought = Math.Min(amount, data.Resources.GetValueOrDefault(resource));
            var progress = new MissionProgress(brought, amount, (int)Math.Min(amount - brought, resources.ReturnResourceValue(resource)));
            if (resource == sought && progress.Target > progress.Reach) return progress;
            if (scarcest.Target == 0 || progress.Target - progress.Reach > scarcest.Target - scarcest.Reach) scarcest = progress;
        }

        return scarcest;
    }

    /// <summary>"380 Silicon missing": what a site lacks most that wants several things. Nothing for any other.</summary>
    public string TellMissing(StructureTypeEnum structure, ResourceTypeEnum sought = ResourceTypeEnum.None)
    {
        if (places.FindSite(structure) is null || structures.GetDataFromSave(structure) is not { } data) return "";
        var price = structures.GetStructureResources(structure);
        if (price.Count < 2) return "";
        var missing = CollectionUtils.ToAmounts(CollectionUtils.SubDictionaryByKeys(price, data.Resources));
        return missing.TryGetValue(sought, out var amount) && resources.ReturnResourceValue(sought) < amount
            ? TellMissing(new Dictionary<ResourceTypeEnum, double> { [sought] = amount })
            : TellMissing(missing);
    }

    /// <summary>"380 Silicon missing", or "Bring your Silicon home" if the player carries enough of it.</summary>
    public string TellMissing(IReadOnlyDictionary<ResourceTypeEnum, double> price)
    {
        var (resource, amount) = price.Select(cost => (cost.Key, Amount: cost.Value - resources.ReturnResourceValue(cost.Key)))
            .DefaultIfEmpty().MaxBy(static cost => cost.Amount);
        if (!(amount > 0)) return "";
        var name = ResourceTexts.NameOf(resource, amount);
        return storage.GainAtHome(resource) >= amount
            ? $"Bring your {name} home"
            : $"{NumberUtils.ToShortScale(Math.Ceiling(amount))} {name} missing";
    }

    /// <summary>"Oxygen in about 4h 40m": what comes in by itself and takes longest. Nothing if the player needn't wait.</summary>
    public string TellWait(IReadOnlyDictionary<ResourceTypeEnum, int> missing) =>
        FindSlowest(missing) is var (slowest, _, seconds) ? $"{ResourceTexts.NameOf(slowest)} in {TimeUtils.ToRoughTime(seconds)}" : "";

    /// <summary>The wait of a mission that goes on once the player has this price.</summary>
    public MissionWait WaitFor(IReadOnlyDictionary<ResourceTypeEnum, int> price) => new(() => TellWait(price), () => SecondsTo(price), price);

    /// <summary>"Sooner with a new Ferrum Core", if the player can build a planet that brings a good part of it meanwhile.</summary>
    public string TellShortcut(IReadOnlyDictionary<ResourceTypeEnum, int> missing) =>
        FindSlowest(missing) is var (slowest, amount, _) && planets.Find(slowest, amount - resources.ReturnResourceValue(slowest)) is { } planet
            ? $"Sooner with a new {planet.PlanetTitle}"
            : "";

    /// <summary>Until the player has all of it, though he only waits.</summary>
    public double SecondsTo(IReadOnlyDictionary<ResourceTypeEnum, int> price, bool isAway = false) =>
        price.Select(cost => SecondsTo(cost.Key, cost.Value, isAway)).DefaultIfEmpty(double.PositiveInfinity).Max();

    /// <summary>Until all of it lies in his wallet by itself. Infinite if no absence brings so much.</summary>
    public double SecondsToOwn(Dictionary<ResourceTypeEnum, int> price)
    {
        if (resources.CheckIfPlayerHasRequiredResources(price)) return 0;
        var seconds = Math.Max(1, SecondsTo(price, isAway: true));
        return seconds <= upgrades.LongestAbsence ? seconds : double.PositiveInfinity;
    }

    private (ResourceTypeEnum Resource, int Amount, double Seconds)? FindSlowest(IReadOnlyDictionary<ResourceTypeEnum, int> missing)
    {
        var slowest = (Resource: ResourceTypeEnum.None, Amount: 0, Seconds: (double)ShortWait);
        foreach (var (resource, amount) in missing)
            if (SecondsTo(resource, amount) is var seconds && seconds > slowest.Seconds && double.IsFinite(seconds)) slowest = (resource, amount, seconds);

        return slowest.Resource == ResourceTypeEnum.None ? null : slowest;
    }

    private double SecondsTo(ResourceTypeEnum resource, int amount, bool isAway = false)
    {
        var missing = amount - resources.ReturnResourceValue(resource);
        return missing <= 0 || Shortages.CanCatch(resource) ? 0 : income.SecondsTo(resource, missing, isAway);
    }
}
