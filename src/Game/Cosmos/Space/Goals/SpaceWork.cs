namespace Quenvell.Game;

/// <summary>Leads the player to space for missions there. If they lack something for the next step that is found elsewhere, they are led there first.</summary>
public sealed class SpaceWork(
    SpaceGoals goals, StarSites sites, SupernovaRemnants remnants, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, StarMediator stars,
    StarHarvest harvest, PlanetSources planets, FieldPlaces fields, ResourcesMediator wallet, SpareGoals spare, StoryMilestones milestones)
{
    /// <summary>Seconds before a star ends in which players who need its core are led to space, so that they don't miss the explosion.</summary>
    private const int SecondsToGetThere = 60;

    /// <summary>Only the remnants of such stars have room for planets.</summary>
    private const string YoungerStar = "Build a II Population Star";

    public MissionPlace Find(Errand errand)
    {
        var mission = errand.Kind;
        var step = goals.FindStep(errand);
        var isUnderWay = spare.IsFirstPlanetUnderWay;
        if (mission == MissionTypeEnum.OwnPlanets && isUnderWay && step is not (SpaceGoalEnum.FreeOrbit or SpaceGoalEnum.StarCore)
            && FindNextEnd(mission) is { } end)
        {
            return new MissionPlace(LayerTypeEnum.Space, default) { IsAwaited = true }.After(end);
        }

        var needsCores = mission is not (MissionTypeEnum.BuildStars or MissionTypeEnum.BuildCorrect);
        var canOnlyWait = step is SpaceGoalEnum.None or SpaceGoalEnum.HungrySite || (step == SpaceGoalEnum.FreeRegion && isUnderWay)
            || (step is SpaceGoalEnum.FreeRegion or SpaceGoalEnum.StarSite && spare.IsRegionForming);
        var isNews = step == SpaceGoalEnum.StarSite && mission != MissionTypeEnum.OwnPlanets; // No star that burns now would make room for a planet.
        var wait = needsCores && (canOnlyWait || isNews) ? FindNextEnd(mission) : null;
        var isEnding = canOnlyWait && wait?.CountSeconds() < SecondsToGetThere;
        if (!isEnding && fields.FindMissing(FindPrice(step, errand.Guest)) is { } source)
            return source with { Wait = wait, Use = step == SpaceGoalEnum.HungrySite ? "the next star" : null };
        return new MissionPlace(LayerTypeEnum.Space, default)
        {
            Wait = wait,
            Site = step == SpaceGoalEnum.StarSite ? sites.FindPayable() : null,
            FirstStep = mission switch
            {
                MissionTypeEnum.OwnPlanets => TellStepToPlanet(step),
                MissionTypeEnum.StructureOwning when step == SpaceGoalEnum.RegionCore =>
                    goals.AreBare(step) ? "Use the star core" : "Gather the star's atoms",
                _ => null,
            },
            MustWait = canOnlyWait && wait is not null && !isEnding,
        };
    }

    /// <summary>Returns where the player builds a star, or null for any other building.</summary>
    public MissionPlace? FindStar(StructureTypeEnum structure)
    {
        if (!sites.IsStar(structure)) return null;
        var place = Find(new Errand(MissionTypeEnum.BuildCorrect));
        return milestones.IsSpaceOpen
            ? place with { IsGreatNews = true, FirstStep = place.Layer == LayerTypeEnum.Space && !goals.IsOverSector ? "Travel to space" : place.FirstStep }
            : place;
    }

    private string? TellStepToPlanet(SpaceGoalEnum step) => step switch
    {
        SpaceGoalEnum.FreeRegion or SpaceGoalEnum.StarSite => YoungerStar,
        SpaceGoalEnum.StarCore when stars.GetDataFromSave().Find(IsBurnedOut) is { } star => $"See what is left of {stars.GetStarName(star.NameIndex)}",
        SpaceGoalEnum.FreeOrbit => "Fill a free orbit",
        _ => null,
    };

    private bool IsBurnedOut(StarData star) => star.CurrentStarState == StarStateEnum.StarCore && remnants.LeavesRoomForPlanets(star);

    /// <summary>Returns what the player must pay for the step. This is nothing while there still is something to gather, which is free.</summary>
    private Dictionary<ResourceTypeEnum, double> FindPrice(SpaceGoalEnum step, CivilizationSO? guest) => step switch
    {
        SpaceGoalEnum.HungrySite => CollectionUtils.ToAmounts(sites.FindLeastMissing()),
        SpaceGoalEnum.FreeOrbit => CollectionUtils.ToAmounts(planets.FindNextPrice(guest)),
        SpaceGoalEnum.BlackHole when blackHoles.GetDataFromSave().Find(growth.HasEnoughStars) is { } grown => growth.GetPrice(grown),
        SpaceGoalEnum.RegionCore when goals.AreBare(step) => CollectionUtils.ToAmounts(remnants.GetNeeds(StructureTypeEnum.BlackHole)),
        SpaceGoalEnum.StarCore when goals.AreBare(step) && !wallet.CheckIfPlayerHasRequiredResources(remnants.GetPrice(StructureTypeEnum.WhiteDwarf)) =>
            CollectionUtils.ToAmounts(remnants.GetPrice(StructureTypeEnum.NeutronStar)),
        _ => [],
    };

    /// <summary>
    /// Returns the wait for the next star that leaves a core, if possible one that helps with the mission. Null if no star does so by itself.
    /// </summary>
    private MissionWait? FindNextEnd(MissionTypeEnum mission)
    {
        var needsRoom = mission is MissionTypeEnum.OwnPlanets or MissionTypeEnum.BuildSupernovaRemnants;
        return (needsRoom ? harvest.FindNextEnd(remnants.LeavesRoomForPlanets) : null) ?? harvest.FindNextEnd(static _ => true);
    }
}
