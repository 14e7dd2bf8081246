namespace Quenvell.Game;

/// <summary>Finds out where the player gets what a building site or a machine needs.</summary>
public sealed class SiteSupplies(
    StructureManager structures, StructurePlaces places, MachinePlaces machines, SpaceSupplies space, StarHarvest harvest, StarSites sites, FieldPlaces fields,
    QuestMediator quests, ResourcesMediator wallet, PlayerStorageManager storage, PriceOutlook outlook, GameECSViewsManager views)
{
    /// <summary>
    /// Returns the site if the player has everything that it needs, otherwise where to get the rest, so that they don't fly there with every small amount. If
    /// the rest is in their storage, they unload first. They travel to another layer only for what the current one doesn't have. If they can't gather anything
    /// more, they deliver what they have enough of, and are then led to another source. Returns null while the site isn't open.
    /// </summary>
    public MissionPlace? FindWork(StructureTypeEnum structure)
    {
        if (places.FindSite(structure) is not { } site || structures.GetDataFromSave(structure) is not { } data) return null;
        var missing = CollectionUtils.SubDictionaryByKeys(structures.GetStructureResources(structure), data.Resources);
        var means = CountMeans(missing);
        if (means.HasAll) return site with { TakesAnyLoad = true };
        if (means.OwnedOnceHome > means.Owned) return MissionPlace.Singularity(site.Layer);
        var lack = ResourceTypeEnum.None;
        MissionPlace? journey = null;
        foreach (var (resource, amount) in missing)
        {
            if (wallet.ReturnResourceValue(resource) >= amount) continue;
            var source = fields.FindMissing(resource, amount);
            if (source?.Layer == views.CurrentLayerType) return source;
            journey ??= source;
            if (source is null && lack == ResourceTypeEnum.None) lack = resource;
        }

        if (journey is not null) return journey;
        return means.Owned > 0 ? site : FindSource(lack, missing[lack]);
    }

    /// <summary>
    /// Returns the building, or where the player gets resources of the price that no field yields. Returns null until the building is finished.
    /// </summary>
    public MissionPlace? FindPurchase(StructureTypeEnum structure, IReadOnlyDictionary<ResourceTypeEnum, int> price)
    {
        if (places.FindBuilding(structure) is null) return null;
        foreach (var (resource, amount) in price)
        {
            if (CountOnceHome(resource) < amount && HotSpotResourceUtils.FindField(resource) is null)
                return FindSource(resource, amount) with { Price = CollectionUtils.ToAmounts(price) };
        }

        return FindSale(structure, CollectionUtils.ToAmounts(price));
    }

    /// <summary>
    /// Returns the building if the player can pay the price, otherwise a field with the rest, or the singularity if they only have to unload it. Returns null
    /// until the building is finished.
    /// </summary>
    public MissionPlace? FindSale(StructureTypeEnum structure, IReadOnlyDictionary<ResourceTypeEnum, double> price)
    {
        if (places.FindBuilding(structure) is not { } building) return null;
        var means = CountMeans(price);
        var place = means.HasAll ? building with { TakesAnyLoad = true }
            : means.HasAllOnceHome ? MissionPlace.Singularity(building.Layer)
            : fields.FindMissing(price) ?? building;
        return place with { Price = price };
    }

    /// <summary>
    /// Returns the machine that makes the wanted resource, or where the player gets what they lack for half of the amount. Returns null if no such machine is
    /// built.
    /// </summary>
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
            if (wallet.ReturnResourceValue(resource) >= amount) owned++;
            if (CountOnceHome(resource) >= amount) ownedOnceHome++;
        }

        return new Means(wanted, owned, ownedOnceHome);
    }

    /// <summary>Returns how much the player owns, including what they carry.</summary>
    private double CountOnceHome(ResourceTypeEnum resource) => wallet.ReturnResourceValue(resource) + storage.GainAtHome(resource);

    /// <summary>
    /// Returns a machine, space, or a field with what a new star would still need. If nothing there is faster than waiting, the returned place includes the
    /// wait: for a burning star that leaves some of the resource, or else for income.
    /// </summary>
    private MissionPlace FindSource(ResourceTypeEnum lack, int amount)
    {
        var missing = amount - CountOnceHome(lack);
        if (machines.FindSource(lack) is { } machine) return machine with { Lack = lack, Missing = missing };
        var place = new MissionPlace(LayerTypeEnum.Space, default, lack) { Missing = missing };
        var price = new Dictionary<ResourceTypeEnum, int> { [lack] = amount };
        return space.FindKind(lack, missing) switch
        {
            SpaceGoalEnum.None => place.After(harvest.FindNextEnd(lack) is { } end ? end with { Price = price } : outlook.WaitFor(price)),
            SpaceGoalEnum.HungrySite => FindAtoms(lack) ?? place,
            _ => place,
        };
    }

    /// <summary>Returns a field with atoms that another star needs, so that it can leave the player this resource.</summary>
    private MissionPlace? FindAtoms(ResourceTypeEnum gift) => fields.FindMissing(CollectionUtils.ToAmounts(sites.FindLeastMissing())) is { } source
        ? source with { Use = source.IsSingularity ? null : $"a star that leaves {ResourceTexts.NameOf(gift)}" }
        : null;

    /// <summary>How much of a price the player has.</summary>
    /// <param name="Wanted">Number of resources in the price.</param>
    /// <param name="Owned">Number of resources of which the wallet has enough.</param>
    /// <param name="OwnedOnceHome">The same number after the player has unloaded.</param>
    private readonly record struct Means(int Wanted, int Owned, int OwnedOnceHome)
    {
        public bool HasAll => Owned == Wanted;

        public bool HasAllOnceHome => OwnedOnceHome == Wanted;
    }
}
