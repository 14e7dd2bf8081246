namespace Quenvell.Game;

/// <summary>Tells what building sites cost the player.</summary>
public sealed class SitePrices(StarSites sites, ResourcesMediator wallet)
{
    /// <summary>Returns what the site takes from the wallet as soon as the player rests there. This can be only a part of the price.</summary>
    public Dictionary<ResourceTypeEnum, int> FindPayment(StructureData site) =>
        FindMissing(site)
            .Select(cost => KeyValuePair.Create(cost.Key, (int)Math.Min(cost.Value, wallet.ReturnResourceValue(cost.Key))))
            .Where(static cost => cost.Value > 0).ToDictionary();

    /// <summary>Whether the next payment finishes the site.</summary>
    public bool CoversAll(StructureData site) => wallet.CheckIfPlayerHasRequiredResources(FindMissing(site));

    /// <summary>Text such as "500 hydrogen, 150 helium" about the next payment.</summary>
    public string TellPayment(StructureData site) => ResourceTexts.Tell(FindPayment(site));

    private Dictionary<ResourceTypeEnum, int> FindMissing(StructureData site) =>
        sites.GetMissing(site, sites.IsStar(site.StructureType) ? sites.CostMultiplier : 1);
}
