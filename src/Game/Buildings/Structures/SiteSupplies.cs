namespace Quenvell.Game;

/// <summary>Where the player gets what a building site or a machine lacks.</summary>
public sealed class SiteSupplies(
    StructureManager structures, StructurePlaces places, MachinePlaces machines, SpaceSupplies space, FieldPlaces fields, QuestMediator quests,
    ResourcesMediator resources, PlayerStorageManager storage, PriceOutlook outlook, GameECSViewsManager views)
{
    /// <summary>
    /// The site once the player has all that it lacks, and before that where he gathers it: who flew there with each handful would fly to and fro. The rest may
    /// be in his load, which a site doesn't take: then he goes home first. He travels only for what he can't gather where he is. Where he can gather nothing
    /// more he brings what he has enough of, and then is led to what brings the rest. Null while the site is not open.
    /// </summary>
    public MissionPlace? FindWork(StructureTypeEnum structure)
    {
        if (places.FindSite(structure) is not { } site || structures.GetDataFromSave(structure) is not { } data) return null;
        var missing = CollectionUtils.SubDictionaryByKeys(structures.GetStructureResources(structure), data.Resources);
        var means = CountMeans(missing);
        if (means.HasAll) return site with { TakesAnyLoad = true };
        if (means.OwnedOnceHome > means.Owned) return MissionPlace.Singularity(site.Layer);
        var (lack, journey) = (ResourceTypeEnum.None, (MissionPlace?)null);
        foreach (var (resource, amount) in missing)
        {
            if (resources.ReturnResourceValue(resource) >= amount) continue;
            var source = fields.FindMissing(resource, amount);
            if (source?.Layer == views.CurrentLayerType) return source;
            journey ??= source;
            if (source is null && lack == ResourceTypeEnum.None) lack = resource;
        }

        if (journey is not null) return journey;
        return means.Owned > 0 ? site : FindSource(lack, missing[lack]);
    }

    /// <summary>The building, or where the player gets what he can't gather of a price that it takes all at once. Null until it stands.</summary>
    public MissionPlace? FindPurchase(StructureTypeEnum structure, IReadOnlyDictionary<ResourceTypeEnum, int> price)
    {
        if (places.FindBuilding(structure) is null) return null;
        foreach (var (resource, amount) in price)
            if (CountOnceHome(resource) < amount && HotSpotResourceUtils.FindField(resource) is null) return FindSource(resource, amount);

        return FindSale(structure, CollectionUtils.ToAmounts(price));
    }

    /// <summary>The building, unless the player carries the rest of its price and has only to take that home. Null until it stands.</summary>
    public MissionPlace? FindSale(StructureTypeEnum structure, IReadOnlyDictionary<ResourceTypeEnum, double> price)
    {
        if (places.FindBuilding(structure) is not { } building) return null;
        var means = CountMeans(price);
        return means is { HasAll: false, HasAllOnceHome: true }
            ? MissionPlace.Singularity(building.Layer) with { Price = price }
            : building with { TakesAnyLoad = means.HasAll, Price = price };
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

    private Means CountMeans<TAmount>(IReadOnlyDictionary<ResourceTypeEnum, TAmount> price) where TAmount : INumber<TAmount>
    {
        var (wanted, owned, ownedOnceHome) = (0, 0, 0);
        foreach (var (resource, cost) in price)
        {
            var amount = double.CreateSaturating(cost);
            if (amount <= 0) continue;
            wanted++;
            if (resources.ReturnResourceValue(resource) >= amount) owned++;
            if (CountOnceHome(resource) >= amount) ownedOnceHome++;
        }

        return new Means(wanted, owned, ownedOnceHome);
    }

    /// <summary>What he owns, with what he carries.</summary>
    private double CountOnceHome(ResourceTypeEnum resource) => resources.ReturnResourceValue(resource) + storage.GainAtHome(resource);

    /// <summary>A machine or space, unless nothing there would bring it sooner than it comes in by itself.</summary>
    private MissionPlace FindSource(ResourceTypeEnum lack, int amount)
    {
        var missing = amount - CountOnceHome(lack);
        if (machines.FindSource(lack) is { } machine) return machine with { Lack = lack, Missing = missing };
        var place = new MissionPlace(LayerTypeEnum.Space, default, lack) { Missing = missing };
        return space.Exist(lack, missing) ? place : place.After(outlook.WaitFor(new Dictionary<ResourceTypeEnum, int> { [lack] = amount }));
    }

    /// <summary>What the player has of a price.</summary>
    /// <param name="Wanted">So many resources it takes.</param>
    /// <param name="Owned">Of so many of them he has enough.</param>
    /// <param name="OwnedOnceHome">The same when he has unloaded.</param>
    private readonly record struct Means(int Wanted, int Owned, int OwnedOnceHome)
    {
        public bool HasAll => Owned == Wanted;

        public bool HasAllOnceHome => OwnedOnceHome == Wanted;
    }
}
