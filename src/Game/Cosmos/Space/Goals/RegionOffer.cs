namespace Quenvell.Game;

/// <summary>
/// Knows whether the player can use the wait for their first planet to light a star in another far region. A mission will ask for these regions anyway.
/// </summary>
public sealed class RegionOffer(
    SpareGoals spare, StarburstRegionMediator regions, StarSites sites, StructureManager structures, SpareResources resources, QuestManager quests)
{
    /// <summary>The player should have this many times the price, so that enough is left for the star that they wait for.</summary>
    private const int Comfort = 2;

    public bool IsDue =>
        (spare.IsFirstRegionUnderWay || spare.IsFirstPlanetUnderWay) && !spare.IsRegionForming
        && quests.FindOpen(MissionTypeEnum.CreateStarburstRegion) is { } mission && HasFreeRegion(mission.TargetMissionValue) && CanSpareStar();

    /// <param name="needed">How many far regions the mission asks for.</param>
    private bool HasFreeRegion(int needed)
    {
        var (begun, isAnyFree) = (0, false);
        foreach (var region in regions.GetDataFromSave())
        {
            if (region.StarburstRegionState == StarburstRegionStateEnum.Center) isAnyFree = true;
            else if (region.Area > 0) begun++;
        }

        return isAnyFree && begun < needed;
    }

    private bool CanSpareStar()
    {
        var multiplier = Comfort * sites.CostMultiplier;
        foreach (var (resource, cost) in structures.GetStructureResources(StructureTypeEnum.StarPopulationIIBlueStraggler))
            if (resources.Count(resource) < cost * multiplier) return false;

        return true;
    }
}
