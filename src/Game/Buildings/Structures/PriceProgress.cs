namespace Quenvell.Game;

/// <summary>Tells how much the player has and lacks for a building site or a purchase.</summary>
public sealed class PriceProgress(
    StructureManager structures, StructureSitesSO sites, StructurePlaces places, ResourcesMediator wallet, PlayerStorageManager storage)
{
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
            var progress = new MissionProgress(brought, amount, (int)Math.Min(amount - brought, wallet.ReturnResourceValue(resource)), resource);
            if (resource == sought && progress.Target > progress.Reach) return progress;
            if (scarcest.Target == 0 || progress.Target - progress.Reach > scarcest.Target - scarcest.Reach) scarcest = progress;
        }

        return scarcest;
    }

    /// <summary>Returns how much the player has of the resource that they lack most for a purchase, or null if they have everything.</summary>
    public MissionProgress? Count(IReadOnlyDictionary<ResourceTypeEnum, double> price) => FindScarcest(price) is (var resource, > 0)
        ? new MissionProgress(0, (int)price[resource], (int)wallet.ReturnResourceValue(resource), resource)
        : null;

    /// <summary>
    /// Returns a text such as "380 silicon missing" or "120 paid, 260 silicon to go" for a site that needs several resources, otherwise an empty text.
    /// </summary>
    public string TellMissing(StructureTypeEnum structure, ResourceTypeEnum sought = ResourceTypeEnum.None)
    {
        if (places.FindSite(structure)?.Site is not { } site) return "";
        var missing = CollectionUtils.ToAmounts(structures.GetMissing(structure, site.Resources));
        if (missing.Count < 2) return "";
        if (missing.TryGetValue(sought, out var amount) && wallet.ReturnResourceValue(sought) < amount) missing = new() { [sought] = amount };
        return TellMissing(missing, site.Resources);
    }

    /// <summary>Returns a text such as "380 silicon missing", or "You carry enough: fly home".</summary>
    /// <param name="paid">What the player has paid before. The price is only the rest.</param>
    public string TellMissing(IReadOnlyDictionary<ResourceTypeEnum, double> price, IReadOnlyDictionary<ResourceTypeEnum, int>? paid = null)
    {
        var lacking = price.Where(cost => wallet.ReturnResourceValue(cost.Key) + storage.GainAtHome(cost.Key) < cost.Value).ToList();
        var (resource, amount) = FindScarcest(lacking.Count > 0 ? lacking : price);
        if (!(amount > 0)) return "";
        var missing = $"{NumberUtils.ToShortScale(Math.Ceiling(amount))} {ResourceTexts.NameOf(resource, amount)}";
        if (lacking.Count == 0) return storage.IsWorthFilling ? "You carry enough" : "You carry enough: fly home";
        return paid?.GetValueOrDefault(resource) is > 0 and var part ? $"{NumberUtils.ToShortScale(part)} paid, {missing} to go" : $"{missing} missing";
    }

    private (ResourceTypeEnum Resource, double Missing) FindScarcest(IEnumerable<KeyValuePair<ResourceTypeEnum, double>> price) =>
        price.Select(cost => (cost.Key, Missing: cost.Value - wallet.ReturnResourceValue(cost.Key))).DefaultIfEmpty().MaxBy(static cost => cost.Missing);
}
