namespace Quenvell.Game;

/// <summary>
/// Knows whether the player can use the wait for their first planet to light a star in a second far region. The mission asks only for one, but the regions make
/// each other richer.
/// </summary>
public sealed class RegionOffer(
    SpareGoals spare, StarburstRegionMediator regions, StarSites sites, StructureManager structures, SpareResources resources, QuestManager quests)
{
    /// <summary>The player should have this many times the price, so that enough is left for the star that they wait for.</summary>
    private const int Comfort = 2;

    private const int MostRegions = 2;

    public bool IsDue =>
        (spare.IsFirstRegionUnderWay || spare.IsFirstPlanetUnderWay) && !spare.IsRegionForming
        && quests.Counts(MissionTypeEnum.CreateStarburstRegion) && HasFreeRegion() && CanSpareStar();

    private bool HasFreeRegion()
    {
        var (begun, isAnyFree) = (0, false);
        foreach (var region in regions.GetDataFromSave())
        {
            if (region.StarburstRegionState == StarburstRegionStateEnum.Center) isAnyFree = true;
            else if (region.Area > 0) begun++;
        }

        return isAnyFree && begun < MostRegions;
    }

    private bool CanSpareStar()
    {
        var multiplier = Comfort * sites.CostMultiplier;
        foreach (var (resource, cost) in structures.GetStructureResources(StructureTypeEnum.StarPopulationIIBlueStraggler))
            if (resources.Count(resource) < cost * multiplier) return false;

        return true;
    }
}
