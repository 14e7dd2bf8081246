namespace Quenvell.Game;

/// <summary>Finds out which products of planets the player is short of, and who needs them.</summary>
public sealed class ShortSupply(PlanetsSO settings, LackingGoods goods, SpareResources spare, NightSupplies nights, ResourcesMediator wallet)
{
    /// <summary>Returns the reasons, such as "Nickel for the Ferrumcrafters". Those of missions come first.</summary>
    public Dictionary<ResourceTypeEnum, string> Find()
    {
        var products = settings.Planets.Values.SelectMany(static planet => planet.PlanetElementData[0].ResourcesProduction.Keys).ToHashSet();
        var reasons = new Dictionary<ResourceTypeEnum, string>();
        foreach (var resource in products)
            if (spare.Count(resource) is < 0 and var lack) reasons[resource] = $"You still need {ResourceTexts.Tell(resource, -lack)}";

        foreach (var good in goods.Find().Where(good => products.Contains(good.Resource)))
            reasons.TryAdd(good.Resource, $"{ResourceTexts.TitleOf(good.Resource)} {StringUtils.Uncapitalize(good.Reason)}");

        foreach (var (resource, need) in nights.Needs)
        {
            if (products.Contains(resource) && wallet.ReturnResourceValue(resource) < need)
                reasons.TryAdd(resource, $"{ResourceTexts.TitleOf(resource)} won't last the night");
        }

        return reasons;
    }
}
