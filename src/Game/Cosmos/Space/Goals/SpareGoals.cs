using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Knows the goals in space that needn't call the player, since they are always there or nothing can be done about them yet.</summary>
public sealed class SpareGoals(
    BlackHoleMediator blackHoles, SupernovaRemnants remnants, BlackHoleUpgrades growth, StarMediator stars, StarburstRegionMediator regions,
    PlanetMediator planets, StarUses uses, QuestManager quests)
{
    /// <summary>Whether a star already burns that will make room for the player's first planet. They then needn't begin another region or star.</summary>
    public bool IsFirstPlanetUnderWay =>
        HasNoPlanet && stars.GetDataFromSave().Exists(star => IsBurning(star) && remnants.LeavesRoomForPlanets(star));

    /// <summary>
    /// Whether a star burns that becomes a black hole, while the player has no planet yet. Stars with room for planets are born around such a black hole, so
    /// they need no other region.
    /// </summary>
    public bool IsFirstRegionUnderWay =>
        HasNoPlanet && stars.GetDataFromSave().Exists(star => IsBurning(star) && regions.GetDataFromSave(star.StarUID) is not null);

    /// <summary>
    /// Whether the last star that a far black hole needs is still being built. The next region waits meanwhile, so that the player doesn't begin all of them in
    /// a row.
    /// </summary>
    public bool IsRegionForming => blackHoles.GetDataFromSave().Exists(IsForming);

    /// <summary>
    /// Whether the player waits for what burning stars leave, to pay for a larger universe. Another star would take their atoms and end later. If these stars
    /// leave too little, the mission itself leads to another one.
    /// </summary>
    private bool IsHarvestComing => quests.Counts(MissionTypeEnum.ExpandArea) && stars.GetDataFromSave().Exists(IsBurning);

    private bool HasNoPlanet => planets.GetDataFromSave().TrueForAll(static planet => planet.IsSlot);

    public bool Contains(WayGoal goal) => goal.Kind switch
    {
        FreePlanet or OpenWish or FreeOrbit or HungrySite or OneMoreTown => true,
        FreeRegion when IsFirstRegionUnderWay => true,
        FreeRegion or StarSite =>
            IsFirstPlanetUnderWay || IsRegionForming || IsHarvestComing || (goal.Site is { } site && uses.Tell(site).Length == 0),
        StarCore or RegionCore => goal.Star is { } core && !remnants.CanTend(core),
        BlackHole => blackHoles.GetDataFromSave().Find(goal.Place, static (hole, place) => hole.WorldPosition == place) is { } hole && !growth.CanGrow(hole),
        _ => false,
    };

    /// <summary>Whether this is the first burned-out star with room for planets, and the player has no planet yet.</summary>
    public bool IsForFirstPlanet(StarData star) =>
        HasNoPlanet && stars.GetDataFromSave().Find(other => !IsBurning(other) && remnants.LeavesRoomForPlanets(other)) == star;

    private bool IsForming(BlackHoleData hole)
    {
        if (growth.IsTwoStep(hole) || growth.IsGrown(hole)) return false;
        var count = 0;
        var isForming = false;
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
