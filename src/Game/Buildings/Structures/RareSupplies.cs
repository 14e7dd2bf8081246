namespace Quenvell.Game;

/// <summary>Finds out where the player gets resources that no field yields: from a machine or in space.</summary>
public sealed class RareSupplies(
    MachinePlaces machines, SpaceSupplies space, StarHarvest harvest, StarSites sites, FieldPlaces fields, PriceOutlook outlook, PlayerMeans means,
    ProductionOrders orders)
{
    /// <summary>Returns where the player can do something for one of these resources. If they can only wait, this is for what takes longest.</summary>
    /// <param name="needed">The amounts that the player needs in total. They lack some of each.</param>
    /// <param name="price">All that the player needs for the same purpose, with what they have.</param>
    public MissionPlace Find(IReadOnlyDictionary<ResourceTypeEnum, int> needed, IReadOnlyDictionary<ResourceTypeEnum, int> price) =>
        needed.Select(need => Find(need.Key, need.Value, price))
            .OrderBy(static place => place is { MustWait: true, Order: null }).ThenByDescending(static place => place.Wait?.CountSeconds()).First();

    /// <summary>
    /// Returns a machine, space, or a field with what a new star would still need. If nothing there is faster than waiting, the returned place includes the
    /// wait: for a burning star that leaves some of the resource, or else for income. It also includes what the player can order meanwhile.
    /// </summary>
    /// <param name="price">All that the player needs for the same purpose, with what they have.</param>
    public MissionPlace Find(ResourceTypeEnum resource, int amount, IReadOnlyDictionary<ResourceTypeEnum, int> price)
    {
        var missing = amount - means.CountOnceHome(resource);
        if (machines.FindSource(resource) is { } machine) return machine with { Lack = resource, Missing = missing };
        var place = new MissionPlace(LayerTypeEnum.Space, default, resource) { Missing = missing };
        return space.FindKind(resource, missing) switch
        {
            SpaceGoalEnum.None => Await(place, new Dictionary<ResourceTypeEnum, int> { [resource] = amount }, price),
            SpaceGoalEnum.HungrySite => FindAtoms(resource) ?? place,
            _ => place,
        };
    }

    private MissionPlace Await(MissionPlace place, Dictionary<ResourceTypeEnum, int> needed, IReadOnlyDictionary<ResourceTypeEnum, int> price)
    {
        var wait = FindWait(place.Lack, needed);
        var arrival = wait.Star is not null && harvest.CountComing(place.Lack) >= place.Missing ? wait.CountSeconds() : double.PositiveInfinity;
        return place.After(wait) with { Order = orders.Find(place.Lack, place.Missing, price, arrival) };
    }

    private MissionWait FindWait(ResourceTypeEnum resource, Dictionary<ResourceTypeEnum, int> price) =>
        harvest.FindNextEnd(resource) is { } end ? end with { Price = price } : outlook.WaitFor(price);

    /// <summary>Returns a field with atoms that another star needs, so that it can leave the player this resource.</summary>
    private MissionPlace? FindAtoms(ResourceTypeEnum gift) => fields.FindMissing(CollectionUtils.ToAmounts(sites.FindLeastMissing())) is { } source
        ? source with { Use = source.IsSingularity ? null : $"a star that leaves {ResourceTexts.NameOf(gift, 2)}" }
        : null;
}
