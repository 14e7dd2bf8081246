using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Finds the goals in space that help with an errand.</summary>
public sealed class ErrandGoals(
    SpaceGoals goals, SpaceGoalFinder finder, SpaceMediator space, CivilizationManager civilizations, TownWishes wishes, GoodTrades trades,
    HomelessPeoples homeless, FutureHomes homes, SupernovaRemnants remnants, SpareGoals spare)
{
    /// <summary>
    /// Returns the goals that help with the errand, or else others that wait for the player. In a solar system, wishes that help are granted before the player
    /// leaves it.
    /// </summary>
    public List<WayGoal> Find(Errand errand)
    {
        var helps = FindHelp(errand);
        var isAmongPeoples = errand.Kind == MissionTypeEnum.CivilizationTask && space.ShownStar is not null;
        var found = isAmongPeoples && goals.Find(WantedPay.Best, goal => goal.Kind is PaidDelivery or Delivery && helps(goal)) is { Count: > 0 } deliveries
            ? deliveries
            : goals.FindFirst(WantedFor(errand), WantedPay.Best, helps);
        return found.ConvertAll(goal => Explain(errand, goal));
    }

    /// <summary>Returns the next step for the errand, in whichever layer the player is. None if there is no such step.</summary>
    public SpaceGoalEnum FindStep(Errand errand) =>
        SpaceGoals.FirstOf(WantedFor(errand), finder.FindInSector(WantedPay.Best), FindHelp(errand));

    private static SpaceGoalEnum[] WantedFor(Errand errand) => errand.Kind switch
    {
        _ when IsCall(errand) => SpaceGoals.StarWork,
        MissionTypeEnum.CivilizationTask => [PaidDelivery, Delivery, OpenWish, NewPeople, OneMoreTown, FreePlanet],
        MissionTypeEnum.CreateCivilization => [NewPeople, OneMoreTown, FreePlanet, FreeOrbit],
        MissionTypeEnum.OwnPlanets => [FreeOrbit, StarCore, StarSite, RegionCore, FreeRegion, HungrySite],
        MissionTypeEnum.BlackHoleUpgrade or MissionTypeEnum.CreateStarburstRegion => [BlackHole, RegionCore, StarCore, StarSite, FreeRegion, HungrySite],
        MissionTypeEnum.CollectStarCore or MissionTypeEnum.BuildSupernovaRemnants or MissionTypeEnum.StructureOwning =>
            [StarCore, StarSite, RegionCore, FreeRegion, HungrySite],
        _ => [StarSite, FreeRegion, HungrySite],
    };

    /// <summary>Whether a star calls the player without any mission. They are then led only to what <see cref="SpaceGoals.TellStarWork()"/> has named.</summary>
    private static bool IsCall(Errand errand) => errand is { Kind: MissionTypeEnum.CollectStarCore, Mission: MissionIDTypeEnum.None };

    private Func<WayGoal, bool> FindHelp(Errand errand)
    {
        var metropolis = errand.IsForMetropolis ? wishes.FindNextMetropolis() : null;
        var home = errand is { Kind: MissionTypeEnum.CreateCivilization, Guest: { } settlers } ? homes.Find(settlers) : null;
        var hasChoice = errand is { Kind: MissionTypeEnum.CivilizationTask, IsForMetropolis: false }
            && civilizations.GetDataFromSave().Exists(trades.IsCheapIn);
        return goal => (!errand.IsForMetropolis || goal.Town is null || goal.Town == metropolis)
            && (!hasChoice || goal.Town is null || trades.IsCheapIn(goal.Town))
            && (home is null || goal.Kind != NewPeople || goal.Planet == home)
            && (errand.Kind != MissionTypeEnum.OwnPlanets || goal is not { Kind: StarCore, Star: { } core } || remnants.LeavesRoomForPlanets(core))
            && (!IsCall(errand) || !spare.Contains(goal))
            && (errand.Guest is not { } guest || goal is not { Kind: FreeOrbit, Planet: { } place } || homeless.HasRoom(guest, place));
    }

    /// <summary>
    /// Adds the people that gets a metropolis, the type of planet for which the expected people waits, or that a star is for a black hole, which grows with
    /// each one that ends.
    /// </summary>
    private WayGoal Explain(in Errand errand, in WayGoal goal) => goal switch
    {
        { Town: { } town } when errand.IsForMetropolis => goal with { Whose = civilizations.NameOf(town) },
        { Kind: FreeOrbit, Planet: { } place } when errand.Guest is { } guest && homeless.FindHome(guest, place) is { } home =>
            goal with { Whose = home.PlanetTitle },
        { Kind: StarCore, Star: { } core } when errand.Kind is MissionTypeEnum.BlackHoleUpgrade or MissionTypeEnum.CreateStarburstRegion =>
            goal with { Task = $"{(remnants.LeavesOnlyCore(core) ? "take" : "use")} it for the black hole" },
        { Kind: StarSite or HungrySite } when errand.Kind is MissionTypeEnum.BlackHoleUpgrade or MissionTypeEnum.CreateStarburstRegion =>
            goal with { Task = "a star for the black hole" },
        _ => goal,
    };
}
