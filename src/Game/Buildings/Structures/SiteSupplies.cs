namespace Quenvell.Game;

/// <summary>Where the player gets what a building site or a machine lacks, and how long that takes.</summary>
public sealed class SiteSupplies(
    StructureManager structures, StructurePlaces places, MachinePlaces machines, SpaceGoals space, QuestMediator quests, ResourcesMediator resources,
    PlayerStorageManager storage, FieldPlaces fields, PlanetSources planets, ExpectedIncome income)
{
    /// <summary>Nobody needs to be told of less.</summary>
    private const int ShortWait = 5 * TimeUtils.SecondsInMinute;

    /// <summary>So much of his storage is worth the way home.</summary>
    private const float GoodLoad = 0.5f;

    /// <summary>
    /// The site, as long as the player can gather what it waits for, or has all that it lacks of something; else where he gets that. Who flew there with each
    /// handful would fly to and fro. What he lacks may be in his load, which a site doesn't take: then he goes home first. Null while it is not open.
    /// </summary>
    public MissionPlace? FindWork(StructureTypeEnum structure)
    {
        if (places.FindSite(structure) is not { } site || structures.GetDataFromSave(structure) is not { } data) return null;
        var missing = CollectionUtils.SubDictionaryByKeys(structures.GetStructureResources(structure), data.Resources);
        var (hasAll, hasSome, carriesRest, canGather) = (true, false, false, false);
        var (lack, owned, carried) = (ResourceTypeEnum.None, 0d, 0);
        foreach (var (resource, amount) in missing)
        {
            if (amount <= 0) continue;
            var (inWallet, inLoad) = (resources.ReturnResourceValue(resource), storage.PlayerStorage.GetValueOrDefault(resource));
            (owned, carried) = (owned + inWallet, carried + inLoad);
            hasAll &= inWallet >= amount;
            hasSome |= inWallet >= amount;
            carriesRest |= inWallet + inLoad >= amount;
            canGather |= HotSpotResourceUtils.FindField(resource) is not null;
            if (lack == ResourceTypeEnum.None && inWallet < amount) lack = resource;
        }

        if (hasSome || hasAll) return site with { TakesAnyLoad = hasAll };
        var home = MissionPlace.Singularity(site.Layer);
        // On his way there he gathers more, and his gravitons don't rest.
        var goesHome = carried > 0 && fields.Destination == home;
        if (carriesRest || goesHome || (carried > owned && carried >= GoodLoad * storage.PlayerStorageCapacity)) return home;
        return canGather ? site : FindSource(lack, missing[lack]);
    }

    /// <summary>How much of its price the site has, and the player owns. Null while it is not open.</summary>
    public MissionProgress? Count(StructureTypeEnum structure)
    {
        if (places.FindSite(structure) is null || structures.GetDataFromSave(structure) is not { } data) return null;
        var (paid, all, owned) = (0, 0, 0);
        foreach (var (resource, amount) in structures.GetStructureResources(structure))
        {
            var brought = Math.Min(amount, data.Resources.GetValueOrDefault(resource));
            (paid, all) = (paid + brought, all + amount);
            owned += (int)Math.Min(amount - brought, resources.ReturnResourceValue(resource));
        }

        return new MissionProgress(paid, all, owned);
    }

    /// <summary>"380 Silicon missing": what the player lacks most of for a site that wants several things. Nothing for any other.</summary>
    public string TellMissing(StructureTypeEnum structure)
    {
        if (places.FindSite(structure) is null || structures.GetDataFromSave(structure) is not { } data) return "";
        var price = structures.GetStructureResources(structure);
        return price.Count < 2 ? "" : TellMissing(CollectionUtils.ToAmounts(CollectionUtils.SubDictionaryByKeys(price, data.Resources)));
    }

    /// <summary>The same for what is bought at one go.</summary>
    public string TellMissing(IReadOnlyDictionary<ResourceTypeEnum, double> price)
    {
        var (resource, amount) = price.Select(cost => (cost.Key, Amount: cost.Value - resources.ReturnResourceValue(cost.Key)))
            .DefaultIfEmpty().MaxBy(static cost => cost.Amount);
        return amount > 0 ? $"{NumberUtils.ToShortScale(Math.Ceiling(amount))} {ResourceTexts.NameOf(resource, amount)} missing" : "";
    }

    /// <summary>The building, or where the player gets what he can't gather of a price that it takes all at once. Null until it stands.</summary>
    public MissionPlace? FindPurchase(StructureTypeEnum structure, IReadOnlyDictionary<ResourceTypeEnum, int> price)
    {
        if (places.FindBuilding(structure) is null) return null;
        foreach (var (resource, amount) in price)
            if (resources.ReturnResourceValue(resource) < amount && HotSpotResourceUtils.FindField(resource) is null) return FindSource(resource, amount);

        return FindSale(structure, CollectionUtils.ToAmounts(price));
    }

    /// <summary>The building, unless the player carries the rest of its price and has only to take that home. Null until it stands.</summary>
    public MissionPlace? FindSale(StructureTypeEnum structure, IReadOnlyDictionary<ResourceTypeEnum, double> price)
    {
        if (places.FindBuilding(structure) is not { } building) return null;
        var (hasAll, carriesRest) = (true, true);
        foreach (var (resource, amount) in price)
        {
            var inWallet = resources.ReturnResourceValue(resource);
            hasAll &= inWallet >= amount;
            carriesRest &= inWallet + storage.PlayerStorage.GetValueOrDefault(resource) >= amount;
        }

        return carriesRest && !hasAll ? MissionPlace.Singularity(building.Layer) : building with { TakesAnyLoad = hasAll, Price = price };
    }

    /// <summary>The machine that makes what is wanted, or where the player gets what he lacks for half of it. Null if no such machine stands.</summary>
    public MissionPlace? FindProduction(Errand errand)
    {
        var place = machines.FindSource(errand.Resource);
        var missing = errand.Amount - (quests.GetMissionByType(errand.Mission)?.CurrentTargetMissionValue ?? 0);
        return place is { MustWait: false } && machines.FindStep(errand.Resource, Math.Max(1, missing / 2)) is var (machine, price)
            ? FindPurchase(machine, price)
            : place;
    }

    /// <summary>"Oxygen in about 4h 40m": what comes in by itself and takes longest. Nothing if the player needn't wait.</summary>
    public string TellWait(IReadOnlyDictionary<ResourceTypeEnum, int> missing) =>
        FindSlowest(missing) is var (slowest, _, seconds) ? $"{ResourceTexts.NameOf(slowest)} in {TimeUtils.ToRoughTime(seconds)}" : "";

    /// <summary>"Sooner with a new Ferrum Core", if the player can build a planet that brings a good part of it meanwhile.</summary>
    public string TellShortcut(IReadOnlyDictionary<ResourceTypeEnum, int> missing) =>
        FindSlowest(missing) is var (slowest, amount, _) && planets.Find(slowest, amount - resources.ReturnResourceValue(slowest)) is { } planet
            ? $"Sooner with a new {planet.PlanetTitle}"
            : "";

    /// <summary>Until the player has all of it, though he only waits.</summary>
    public double SecondsTo(IReadOnlyDictionary<ResourceTypeEnum, int> price) =>
        price.Select(cost => SecondsTo(cost.Key, cost.Value)).DefaultIfEmpty(double.PositiveInfinity).Max();

    private (ResourceTypeEnum Resource, int Amount, double Seconds)? FindSlowest(IReadOnlyDictionary<ResourceTypeEnum, int> missing)
    {
        var slowest = (Resource: ResourceTypeEnum.None, Amount: 0, Seconds: (double)ShortWait);
        foreach (var (resource, amount) in missing)
            if (SecondsTo(resource, amount) is var seconds && seconds > slowest.Seconds && double.IsFinite(seconds)) slowest = (resource, amount, seconds);

        return slowest.Resource == ResourceTypeEnum.None ? null : slowest;
    }

    private double SecondsTo(ResourceTypeEnum resource, int amount)
    {
        var missing = amount - resources.ReturnResourceValue(resource);
        return missing <= 0 || Shortages.CanCatch(resource) ? 0 : income.SecondsTo(resource, missing);
    }

    /// <summary>A machine or space, unless nothing there would bring it sooner than it comes in by itself.</summary>
    private MissionPlace FindSource(ResourceTypeEnum lack, int amount)
    {
        var missing = amount - resources.ReturnResourceValue(lack);
        if (machines.FindSource(lack) is { } machine) return machine with { Lack = lack, Missing = missing };
        var place = new MissionPlace(LayerTypeEnum.Space, default, lack) { Missing = missing };
        return space.HasSupplies(lack, missing) ? place : place with { Awaited = new Dictionary<ResourceTypeEnum, int> { [lack] = amount } };
    }
}
