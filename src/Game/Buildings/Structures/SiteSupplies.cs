namespace Quenvell.Game;

/// <summary>Finds out where the player gets what a building site or a machine needs.</summary>
public sealed class SiteSupplies(
    StructureManager structures, StructurePlaces places, MachinePlaces machines, FieldPlaces fields, RareSupplies rare, QuestMediator quests, PlayerMeans means,
    GameECSViewsManager views)
{
    /// <summary>
    /// Returns the site if the player has everything that it needs, otherwise where to get the rest, so that they don't fly there with every small amount. If
    /// the rest is in their storage, they unload first. They travel to another layer only for what the current one doesn't have. They aren't led to pay a
    /// part of the price, since they may need these resources elsewhere until they have the rest. Returns null while the site isn't open.
    /// </summary>
    public MissionPlace? FindWork(StructureTypeEnum structure)
    {
        if (places.FindSite(structure) is not { Site: { } data } site) return null;
        var missing = structures.GetMissing(structure, data.Resources);
        var cover = means.Cover(missing);
        if (cover.HasAll) return site with { TakesAnyLoad = true };
        if (cover.OwnedOnceHome > cover.Owned) return MissionPlace.Singularity(site.Layer);
        var rarities = new Dictionary<ResourceTypeEnum, int>();
        MissionPlace? journey = null;
        foreach (var (resource, amount) in missing)
        {
            if (means.Count(resource) >= amount) continue;
            var source = fields.FindMissing(resource, amount);
            if (source?.Layer == views.CurrentLayerType) return source;
            journey ??= source;
            if (source is null) rarities[resource] = amount;
        }

        return journey ?? rare.Find(rarities, missing);
    }

    /// <summary>
    /// Returns the building, or where the player gets resources of the price that no field yields. Returns null until the building is finished.
    /// </summary>
    public MissionPlace? FindPurchase(StructureTypeEnum structure, IReadOnlyDictionary<ResourceTypeEnum, int> price)
    {
        if (places.FindBuilding(structure) is null) return null;
        var rarities = new Dictionary<ResourceTypeEnum, int>();
        foreach (var (resource, amount) in price)
            if (means.CountOnceHome(resource) < amount && HotSpotResourceUtils.FindField(resource) is null) rarities[resource] = amount;

        var amounts = CollectionUtils.ToAmounts(price);
        return rarities.Count > 0 ? rare.Find(rarities, price) with { Price = amounts } : FindSale(structure, amounts);
    }

    /// <summary>
    /// Returns the building if the player can pay the price, otherwise a field with the rest, or the singularity if they only have to unload it. Returns null
    /// until the building is finished.
    /// </summary>
    public MissionPlace? FindSale(StructureTypeEnum structure, IReadOnlyDictionary<ResourceTypeEnum, double> price)
    {
        if (places.FindBuilding(structure) is not { } building) return null;
        var cover = means.Cover(price);
        var place = cover.HasAll ? building with { TakesAnyLoad = true }
            : cover.HasAllOnceHome ? MissionPlace.Singularity(building.Layer)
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
}
