using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Knows what is always there in space, and with what nothing can be done yet.</summary>
public sealed class SpareGoals(
    BlackHoleMediator blackHoles, SupernovaRemnants remnants, BlackHoleUpgrades growth, StarMediator stars, PlanetMediator planets)
{
    /// <summary>The star that his first planet needs burns already, so that he needn't begin another region or star for it.</summary>
    public bool IsFirstPlanetUnderWay =>
        HasNoPlanet && stars.GetDataFromSave().Exists(star => IsBurning(star) && remnants.LeavesRoomForPlanets(star));

    /// <summary>
    /// The last star that a far black hole needs to grow still forms. Meanwhile those of the next region wait: nobody lights all of them in a row.
    /// </summary>
    public bool IsRegionForming => blackHoles.GetDataFromSave().Exists(IsForming);

    private bool HasNoPlanet => planets.GetDataFromSave().TrueForAll(static planet => planet.StructureType == StructureTypeEnum.PlanetSlot);

    public bool Contains(WayGoal goal) => goal.Kind switch
    {
        FreePlanet or OpenWish or FreeOrbit or HungrySite or OneMoreTown => true,
        FreeRegion or StarSite => IsFirstPlanetUnderWay || IsRegionForming,
        StarCore or RegionCore => goal.Star is { } core && !remnants.CanTend(core),
        BlackHole => blackHoles.GetDataFromSave().Find(goal.Place, static (hole, place) => hole.WorldPosition == place) is { } hole && !growth.CanGrow(hole),
        _ => false,
    };

    /// <summary>It is the first one that has burned out and leaves room for planets.</summary>
    public bool IsForFirstPlanet(StarData star) =>
        HasNoPlanet && stars.GetDataFromSave().Find(other => !IsBurning(other) && remnants.LeavesRoomForPlanets(other)) == star;

    private bool IsForming(BlackHoleData hole)
    {
        if (growth.IsTwoStep(hole) || growth.IsGrown(hole)) return false;
        var (count, isForming) = (0, false);
        foreach (var star in stars.GetDataFromSave())
        {
            if (star.BlackHoleUID != hole.UID) continue;
            count++;
            isForming |= star.CurrentStarState == StarStateEnum.Build;
        }

        return isForming && count >= growth.StarsNeeded;
    }

    private static bool IsBurning(StarData star) =>
        star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life or StarStateEnum.Explosion;
}
