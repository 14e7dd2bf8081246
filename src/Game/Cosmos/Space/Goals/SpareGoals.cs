using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Knows what is always there in space, and with what nothing can be done yet.</summary>
public sealed class SpareGoals(BlackHoleMediator blackHoles, SupernovaRemnants remnants, BlackHoleUpgrades growth)
{
    public bool Contains(WayGoal goal) => goal.Kind switch
    {
        FreePlanet or OpenWish or FreeOrbit or HungrySite or OneMoreTown => true,
        StarCore or RegionCore => goal.Star is { } core && !remnants.CanTend(core),
        BlackHole => blackHoles.GetDataFromSave().Find(goal.Place, static (hole, place) => hole.WorldPosition == place) is { } hole && !growth.CanGrow(hole),
        _ => false,
    };
}
