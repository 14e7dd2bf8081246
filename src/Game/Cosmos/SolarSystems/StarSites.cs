namespace Quenvell.Game;

/// <summary>Knows which star sites still wait for resources, and what the player has to bring there.</summary>
public sealed class StarSites(StructureManager structures, StarMediator stars)
{
    /// <summary>Factor by which each star site now costs more than usual. It grows with the player's stars.</summary>
    public int CostMultiplier => StarUtils.CountCostMultiplier(structures.GetDataFromSave(), stars.GetDataFromSave());

    /// <summary>
    /// Returns what the site still needs of a resource. Stars cost their usual price times the multiplier, which also rises with the star at a paid site.
    /// </summary>
    public int GetMissing(StructureData site, ResourceTypeEnum resource, int multiplier)
    {
        var price = structures.GetStructureResources(site.StructureType).GetValueOrDefault(resource) * multiplier;
        return site.IsBuilt ? 0 : Math.Max(0, price - site.Resources.GetValueOrDefault(resource));
    }

    /// <summary>Returns the star sites that still wait for resources.</summary>
    internal IEnumerable<StructureData> FindUnfinished() => structures.GetDataFromSave().Where(site => !site.IsFinished && IsStar(site.StructureType));

    internal int CountOpen() => structures.GetDataFromSave().Count(site => !site.IsBuilt && IsStar(site.StructureType));

    internal bool IsStar(StructureTypeEnum structure) => structures.GetBlueprint(structure).StructureGroup == StructureGroupTypeEnum.Star;
}
