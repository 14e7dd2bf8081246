namespace Quenvell.Game;

/// <summary>Tells what another star is good for and what it costs, before the player flies to its site and pays.</summary>
public sealed class StarOffer(StarSites sites, StarHarvest harvest, Savings savings, ResourcesMediator wallet)
{
    /// <summary>Names the goal "A star leaves Oxygen: 500 Hydrogen, 150 Helium" if the star at this site leaves the resource.</summary>
    public WayGoal Explain(WayGoal site, ResourceTypeEnum resource) => sites.FindAt(site.Place) is { } star && harvest.Leaves(star.StructureType, resource)
        ? site with { Name = $"A star leaves {ResourceTexts.NameOf(resource)}", Whose = TellPrice(sites.GetMissing(star, sites.CostMultiplier)) }
        : site;

    /// <summary>Names the price, or what other missions will lack after the payment.</summary>
    private string TellPrice(Dictionary<ResourceTypeEnum, int> price)
    {
        List<string> lacking = [.. price.Where(LacksLater).Select(static cost => ResourceTexts.NameOf(cost.Key, 2))];
        return lacking.Count > 0
            ? $"takes {StringUtils.ToEnumeration(lacking, lacking.Count)} that you still need"
            : string.Join(", ", price.Where(static cost => cost.Value > 0).Select(static cost => ResourceTexts.Tell(cost.Key, cost.Value)));
    }

    private bool LacksLater(KeyValuePair<ResourceTypeEnum, int> cost) =>
        cost.Value > 0 && wallet.ReturnResourceValue(cost.Key) - cost.Value < savings.Of(cost.Key);
}
