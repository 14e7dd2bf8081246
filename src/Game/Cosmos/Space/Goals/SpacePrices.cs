namespace Quenvell.Game;

/// <summary>Knows what the player pays for the next step of a mission in space.</summary>
public sealed class SpacePrices(
    SpaceGoalFinder finder, StarSites sites, PlanetSources planets, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, SupernovaRemnants remnants,
    ResourcesMediator wallet)
{
    /// <summary>Returns nothing while there still is something to gather, which is free.</summary>
    /// <param name="guest">The people that the next planet is for, if it is for one.</param>
    public Dictionary<ResourceTypeEnum, double> Find(SpaceGoalEnum step, CivilizationSO? guest) => step switch
    {
        SpaceGoalEnum.HungrySite => CollectionUtils.ToAmounts(sites.FindLeastMissing()),
        SpaceGoalEnum.FreeOrbit => CollectionUtils.ToAmounts(planets.FindNextPrice(guest)),
        SpaceGoalEnum.BlackHole when blackHoles.GetDataFromSave().Find(growth.HasEnoughStars) is { } grown => growth.GetPrice(grown),
        SpaceGoalEnum.RegionCore when finder.AreBare(step) => CollectionUtils.ToAmounts(remnants.GetNeeds(StructureTypeEnum.BlackHole)),
        SpaceGoalEnum.StarCore when finder.AreBare(step) && !wallet.CheckIfPlayerHasRequiredResources(remnants.GetPrice(StructureTypeEnum.WhiteDwarf)) =>
            CollectionUtils.ToAmounts(remnants.GetPrice(StructureTypeEnum.NeutronStar)),
        _ => [],
    };
}
