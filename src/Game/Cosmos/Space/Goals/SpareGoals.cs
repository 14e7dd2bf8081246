using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Knows what is always there in space, and with what nothing can be done yet.</summary>
public sealed class SpareGoals(
    BlackHoleMediator blackHoles, SupernovaRemnants remnants, BlackHoleUpgrades growth, StarMediator stars, PlanetMediator planets)
{
    /// <summary>The star that his first planet needs burns already, so that he needn't begin another region for it.</summary>
    public bool IsFirstPlanetUnderWay =>
        stars.GetDataFromSave().Exists(star =>
            star is { CurrentStarState: StarStateEnum.Build or StarStateEnum.Life } && remnants.LeavesRoomForPlanets(star))
        && planets.GetDataFromSave().TrueForAll(static planet => planet.StructureType == StructureTypeEnum.PlanetSlot);

    public bool Contains(WayGoal goal) => goal.Kind switch
    {
        FreePlanet or OpenWish or FreeOrbit or HungrySite or OneMoreTown => true,
        FreeRegion => IsFirstPlanetUnderWay,
        StarCore or RegionCore => goal.Star is { } core && !remnants.CanTend(core),
        BlackHole => blackHoles.GetDataFromSave().Find(goal.Place, static (hole, place) => hole.WorldPosition == place) is { } hole && !growth.CanGrow(hole),
        _ => false,
    };
}
