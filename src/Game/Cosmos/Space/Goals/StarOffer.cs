namespace Quenvell.Game;

/// <summary>Tells what another star is good for, before the player flies to its site and pays.</summary>
public sealed class StarOffer(SitePrices prices, StarHarvest harvest, SpareResources spare)
{
    /// <summary>Names the goal "A star leaves oxygen" if the star at this site leaves the resource, and warns of what other missions will lack then.</summary>
    public WayGoal Explain(WayGoal goal, ResourceTypeEnum resource) => goal.Site is { } site && harvest.Leaves(site.StructureType, resource)
        ? goal with { Name = $"A star leaves {ResourceTexts.NameOf(resource, 2)}", Whose = "", Task = Warn(prices.FindPayment(site)) }
        : goal;

    private string Warn(Dictionary<ResourceTypeEnum, int> price)
    {
        List<string> lacking = [.. price.Where(LacksLater).Select(static cost => ResourceTexts.NameOf(cost.Key, 2))];
        return lacking.Count > 0 ? $"takes {StringUtils.ToEnumeration(lacking, lacking.Count)} that you still need" : "";
    }

    private bool LacksLater(KeyValuePair<ResourceTypeEnum, int> cost) => spare.Count(cost.Key) < cost.Value;
}
