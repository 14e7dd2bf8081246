namespace Quenvell.Game;

/// <summary>Leads the player to space for missions there. If they lack something for the next step that is found elsewhere, they are led there first.</summary>
public sealed class SpaceWork(
    ErrandGoals errandGoals, SpaceGoalFinder finder, SpacePrices prices, StarSites sites, SupernovaRemnants remnants, StarMediator stars, StarHarvest harvest,
    FieldPlaces fields, SpareGoals spare, BlackHoleUpgrades growth, StoryMilestones milestones, SpaceMediator space)
{
    /// <summary>Seconds before a star ends in which players who need its core are led to space, so that they don't miss the explosion.</summary>
    private const int SecondsToGetThere = 60;

    private static readonly MissionWait Opening =
        new(static () => "Far regions open after the epoch \"Star formation\"", static () => double.PositiveInfinity);

    /// <summary>Whether the player can light a star with room for planets. The first star of a region becomes a black hole instead.</summary>
    private bool HasSiteAtBlackHole => sites.FindUnfinished().Any(static site => site.BlackHoleUID is not null);

    /// <summary>Whether the player is led to a star because it ends soon.</summary>
    public static bool IsExplosionNear(in MissionPlace place) =>
        place is { Layer: LayerTypeEnum.Space, MustWait: false, Wait: { Star: not null } wait } && wait.CountSeconds() < SecondsToGetThere;

    public MissionPlace Find(Errand errand)
    {
        var mission = errand.Kind;
        var step = errandGoals.FindStep(errand);
        if (growth.AreAllGrown && !milestones.AreRegionsOpen && (step == SpaceGoalEnum.None || (NeedsFarRegion(mission) && step != SpaceGoalEnum.FreeOrbit)))
            return MissionPlace.Space.After(Opening);
        if (mission == MissionTypeEnum.OwnPlanets && BringsPlanet(step) && FindNextEnd(mission) is { } end)
            return (MissionPlace.Space with { IsAwaited = true }).After(end);

        var needsCores = mission is not (MissionTypeEnum.BuildStars or MissionTypeEnum.BuildCorrect);
        var canOnlyWait = CanOnlyWait(step);
        var canBuildMeanwhile = step == SpaceGoalEnum.StarSite && mission != MissionTypeEnum.OwnPlanets; // No star that burns now would make room for a planet.
        var wait = needsCores && (canOnlyWait || canBuildMeanwhile) ? FindNextEnd(mission) : null;
        var isEnding = canOnlyWait && wait?.CountSeconds() < SecondsToGetThere;
        if (!isEnding && fields.FindMissing(prices.Find(step, errand.Guest)) is { } source)
            return source with { Wait = wait ?? source.Wait, Use = step == SpaceGoalEnum.HungrySite && !source.IsSingularity ? "the next star" : null };
        return MissionPlace.Space with
        {
            Wait = wait,
            Site = step == SpaceGoalEnum.StarSite ? sites.FindPayable() : null,
            FirstStep = TellFirstStep(mission, step),
            MustWait = canOnlyWait && wait is not null && !isEnding,
        };
    }

    /// <summary>Returns where the player builds a star, or null for any other building.</summary>
    public MissionPlace? FindStar(StructureTypeEnum structure)
    {
        if (!sites.IsStar(structure)) return null;
        var place = Find(new Errand(MissionTypeEnum.BuildCorrect));
        return milestones.IsSpaceOpen
            ? place with { IsGreatNews = true, FirstStep = place.Layer == LayerTypeEnum.Space && !space.IsOverSector ? "Travel to space" : place.FirstStep }
            : place;
    }

    /// <summary>Whether the stars around the first black hole don't help with the mission once that has grown.</summary>
    private static bool NeedsFarRegion(MissionTypeEnum mission) => mission is MissionTypeEnum.OwnPlanets or MissionTypeEnum.BuildSupernovaRemnants
        or MissionTypeEnum.BlackHoleUpgrade or MissionTypeEnum.CreateStarburstRegion;

    /// <summary>Whether a star already burns that brings the player closer to their first planet than this step.</summary>
    private bool BringsPlanet(SpaceGoalEnum step) => step switch
    {
        SpaceGoalEnum.FreeOrbit or SpaceGoalEnum.StarCore => false,
        SpaceGoalEnum.FreeRegion when spare.IsFirstRegionUnderWay => true,
        SpaceGoalEnum.StarSite when spare.IsFirstRegionUnderWay && !HasSiteAtBlackHole => true,
        _ => spare.IsFirstPlanetUnderWay,
    };

    /// <summary>Whether the player can do nothing for the step now, except bring what a site lacks.</summary>
    private bool CanOnlyWait(SpaceGoalEnum step) => step switch
    {
        SpaceGoalEnum.None or SpaceGoalEnum.HungrySite => true,
        SpaceGoalEnum.FreeRegion => spare.IsFirstPlanetUnderWay || spare.IsFirstRegionUnderWay || spare.IsRegionForming,
        SpaceGoalEnum.StarSite => spare.IsRegionForming,
        _ => false,
    };

    /// <summary>Returns null if the name of the mission already says what to do.</summary>
    private string? TellFirstStep(MissionTypeEnum mission, SpaceGoalEnum step) => (mission, step) switch
    {
        (MissionTypeEnum.OwnPlanets, SpaceGoalEnum.FreeRegion) => "Build a Population II star",
        (MissionTypeEnum.OwnPlanets, SpaceGoalEnum.StarSite) => HasSiteAtBlackHole ? "Light a star near the black hole" : "Light a star in a far region",
        (MissionTypeEnum.OwnPlanets, SpaceGoalEnum.StarCore) => stars.GetDataFromSave().FindAll(IsBurnedOut) switch
        {
            [] => null,
            [var star] => $"See what is left of {stars.GetStarName(star.NameIndex)}",
            _ => "Use a star core", // The way leads to the nearest one.
        },
        (MissionTypeEnum.OwnPlanets, SpaceGoalEnum.FreeOrbit) => "Fill a free orbit",
        (MissionTypeEnum.StructureOwning or MissionTypeEnum.OwnPlanets, SpaceGoalEnum.RegionCore) =>
            finder.AreBare(step) ? "Use the star core" : "Gather the star's atoms",
        _ => null,
    };

    private bool IsBurnedOut(StarData star) => star.CurrentStarState == StarStateEnum.StarCore && remnants.LeavesRoomForPlanets(star);

    /// <summary>
    /// Returns the wait for the next star that leaves a core, if possible one that helps with the mission. Null if no star does so by itself.
    /// </summary>
    private MissionWait? FindNextEnd(MissionTypeEnum mission)
    {
        var needsRoom = mission is MissionTypeEnum.OwnPlanets or MissionTypeEnum.BuildSupernovaRemnants;
        return (needsRoom ? harvest.FindNextEnd(remnants.LeavesRoomForPlanets) : null) ?? harvest.FindNextEnd(static _ => true);
    }
}
