namespace Quenvell.Game;

/// <summary>Warns players of a resource that will run out during their next absence, and leads them to what would bring in more of it.</summary>
public sealed class SupplyAdvice(
    NightSupplies supplies, FieldPurchases fields, PlanetSources sources, PlanetMediator planets, ExpeditionManager expeditions,
    ResourcesMediator wallet)
{
    /// <summary>Returns the greatest lack for which the player can do something now, or null.</summary>
    /// <param name="gained">Resources of which the last absence has brought more. The player isn't warned of them.</param>
    public Promise? Find(IReadOnlyCollection<ResourceTypeEnum> gained) =>
        FindLacks().Where(lack => !gained.Contains(lack.Resource)).Select(Announce).FirstOrDefault(static lack => lack is not null);

    private IEnumerable<(ResourceTypeEnum Resource, double Missing)> FindLacks() =>
        from need in supplies.Needs
        let coming = expeditions.StartedExpeditions.Sum(crew => expeditions.CountIn(crew, need.Key))
        let missing = need.Value - wallet.ReturnResourceValue(need.Key) - coming
        where missing > 0
        orderby missing descending
        select (need.Key, missing);

    private Promise? Announce((ResourceTypeEnum Resource, double Missing) lack)
    {
        var warning = new Promise(PromiseKindEnum.Supply, $"{ResourceTexts.TitleOf(lack.Resource)} won't last the night", "") { Resource = lack.Resource };
        if (fields.FindToAutomate(lack.Resource) is { } field) return warning with { Gain = "A graviton with a string brings more", Field = field };
        return sources.Find(lack.Resource, lack.Missing) is { } planet
            ? warning with { Gain = $"A new {planet.PlanetTitle} makes more", Planet = planets.GetDataFromSave().Find(static place => place.IsSlot) }
            : null;
    }
}
