using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Knows what waits for the player in the view of space that is shown, and by what he finds back when nothing does.</summary>
public sealed class SpaceGoals(
    SpaceGoalFinder finder, SpareGoals spare, GalaxySectorController sector, SolarSystemController systems, BlackHoleMediator blackHoles, StarMediator stars,
    HomelessPeoples homeless, Landmarks landmarks, WayToSector wayOut)
{
    /// <summary>Planets come so far in some seconds.</summary>
    private const float Drift = 40;

    /// <summary>The player sees the black holes, and the way down in the middle.</summary>
    public bool IsOverSector => sector.IsActive;

    /// <summary>Somewhere in the sector the player can let another star be born, or do something with what is left of one.</summary>
    public bool IsStarWaiting =>
        stars.GetDataFromSave().Count > 0 // To the first one his quest leads.
        && finder.FindInSector(WantedPay.Best).Any(goal => goal.Kind is StarSite or FreeRegion or StarCore or RegionCore && !spare.Contains(goal));

    /// <summary>More than a free orbit waits in the view that is shown.</summary>
    public bool HasWork => FindHere(WantedPay.Best).Concat(FindOutside(WantedPay.Best)).Any(goal => !spare.Contains(goal));

    private IEnumerable<WayGoal> BlackHoles =>
        blackHoles.GetDataFromSave().Select(static hole => SpaceGoalFinder.GoalAt(hole.WorldPosition, BlackHole));

    private bool CanLeave => systems.ShownStar is not null && blackHoles.GetDataFromSave().Exists(hole => hole.ParentUID == sector.CurrentGalaxySector);

    /// <summary>
    /// Peoples whose wish the player can grant or who would come, places to open, to pay or to build on, what is to be gathered, and a black hole that can
    /// grow. What is ready to be taken comes before all that takes something first, wherever he is. Some orbit is always free, so orbits are left out while
    /// anything else waits.
    /// </summary>
    public List<WayGoal> FindWaiting()
    {
        if (Find(WantedPay.Best, goal => IsReady(goal) && !spare.Contains(goal)) is { Count: > 0 } ready) return ready;
        return Find(WantedPay.Best, goal => !spare.Contains(goal)) is { Count: > 0 } waiting
            ? waiting
            : [.. FindHere(WantedPay.Best).Where(static goal => goal.Kind == FreeOrbit)];
    }

    /// <summary>
    /// What takes the errand forward, or prepares that. Until there is such a thing, whatever else waits, but no orbits, which
    /// would keep the player from the sector. Who is among his peoples grants what he can there before he leaves for others.
    /// </summary>
    public List<WayGoal> FindFor(Errand errand)
    {
        var isAmongPeoples = errand.Kind == MissionTypeEnum.CivilizationTask && systems.ShownStar is not null;
        return isAmongPeoples && Find(WantedPay.Best, goal => goal.Kind is PaidDelivery or Delivery && Helps(errand, goal)) is { Count: > 0 } wishes
            ? wishes
            : FindFirst(WantedFor(errand.Kind), WantedPay.Best, goal => Helps(errand, goal)).ConvertAll(goal => NameHome(errand, goal));
    }

    /// <summary>
    /// The first kind of them that is somewhere: what takes a thing forward elsewhere goes before what only prepares it here. Without any of them whatever else
    /// waits, and from where nothing does the way out.
    /// </summary>
    public List<WayGoal> FindFirst(SpaceGoalEnum[] kinds, WantedPay pay, Func<WayGoal, bool> isWanted)
    {
        var first = FirstOf(kinds, FindHere(pay).Concat(FindOutside(pay)).Where(isWanted));
        if (first != None) return Find(pay, goal => goal.Kind == first && isWanted(goal));
        var waiting = FindWaiting();
        if (waiting.Exists(static goal => goal.Kind != FreeOrbit)) return waiting;
        if (sector.IsActive) return FindLandmarks();
        return CanLeave ? [.. BlackHoles.Select(ToSector)] : waiting;
    }

    /// <summary>Where the player can build something, of the first of these kinds that he can go to from here.</summary>
    public WayGoal? FindSite(params SpaceGoalEnum[] kinds)
    {
        List<WayGoal> goals = [.. FindHere(WantedPay.Best), .. FindOutside(WantedPay.Best)];
        var kind = FirstOf(kinds, goals);
        return kind == None ? null : goals.Find(goal => goal.Kind == kind);
    }

    /// <summary>The next step for it, in whichever layer the player is. None if there is none.</summary>
    public SpaceGoalEnum FindStep(Errand errand) =>
        FirstOf(WantedFor(errand.Kind), finder.FindInSector(WantedPay.Best).Where(goal => Helps(errand, goal)));

    /// <summary>Nothing is left to gather around any core of that kind.</summary>
    public bool AreBare(SpaceGoalEnum cores) => stars.GetDataFromSave().TrueForAll(star =>
        star is not { CurrentStarState: StarStateEnum.StarCore, PersistentParticlesToCollect.Count: > 0 } || finder.KindOf(star) != cores);

    /// <summary>What can be seen from afar.</summary>
    public List<WayGoal> FindLandmarks()
    {
        if (systems.ShownStar is { } shown) return [landmarks.Of(shown)];
        return sector.IsActive
            ? [.. BlackHoles, .. stars.GetDataFromSave().Select(star => landmarks.Of(star))]
            : [];
    }

    /// <summary>An earlier goal as it is now, if it still waits for the player where he is.</summary>
    public WayGoal? FindAgain(WayGoal last) => spare.Contains(last) ? null : FindAgain(FindHere(WantedPay.Best), last);

    /// <summary>An earlier goal among these, though it may have moved a little since, or the player has come to its star.</summary>
    public static WayGoal? FindAgain(IEnumerable<WayGoal> goals, WayGoal last)
    {
        foreach (var goal in goals)
            if (goal.Name == last.Name && (goal.Planet is null ? IsAt(goal, last.Place) : goal.Planet == last.Planet)) return goal;

        return null;
    }

    /// <summary>It was there some seconds ago.</summary>
    public static bool IsAt(in WayGoal goal, Vector3 place) => Vector3.Distance(goal.Place, place) < Drift;

    /// <summary>It gives something at once.</summary>
    private static bool IsReady(WayGoal goal) => goal.Kind is PaidDelivery or Delivery or StarCore or RegionCore;

    private bool Helps(in Errand errand, in WayGoal goal) =>
        (!errand.IsForMetropolis || !goal.HasMetropolis)
        && (errand.Guest is not { } guest || goal is not { Kind: FreeOrbit, Planet: { } place } || homeless.HasRoom(guest, place));

    /// <summary>The sign says which planet somebody waits for.</summary>
    private WayGoal NameHome(in Errand errand, in WayGoal goal) =>
        errand.Guest is { } guest && goal is { Kind: FreeOrbit, Planet: { } place } && homeless.FindHome(guest, place) is { } home
            ? goal with { Whose = home.PlanetTitle }
            : goal;

    /// <summary>None if there is none of them.</summary>
    private static SpaceGoalEnum FirstOf(SpaceGoalEnum[] kinds, IEnumerable<WayGoal> goals) =>
        goals.Where(goal => kinds.Contains(goal.Kind)).DefaultIfEmpty().MinBy(goal => Array.IndexOf(kinds, goal.Kind)).Kind;

    private static SpaceGoalEnum[] WantedFor(MissionTypeEnum mission) => mission switch
    {
        MissionTypeEnum.CivilizationTask => [PaidDelivery, Delivery, OpenWish, NewPeople, OneMoreTown, FreePlanet],
        MissionTypeEnum.CreateCivilization => [NewPeople, OneMoreTown, FreePlanet, FreeOrbit],
        MissionTypeEnum.OwnPlanets => [FreeOrbit, StarCore, StarSite, RegionCore, FreeRegion, HungrySite],
        MissionTypeEnum.BlackHoleUpgrade or MissionTypeEnum.CreateStarburstRegion => [BlackHole, RegionCore, StarCore, StarSite, FreeRegion, HungrySite],
        MissionTypeEnum.CollectStarCore or MissionTypeEnum.BuildSupernovaRemnants or MissionTypeEnum.StructureOwning =>
            [StarCore, StarSite, RegionCore, FreeRegion, HungrySite],
        _ => [StarSite, FreeRegion, HungrySite],
    };

    /// <summary>If a solar system has nothing of the kind, but its sector has, the way leads out.</summary>
    private List<WayGoal> Find(WantedPay pay, Func<WayGoal, bool> isWanted)
    {
        var here = FindHere(pay).Where(isWanted).ToList();
        return here.Count > 0 ? here : [.. FindOutside(pay).Where(isWanted).Select(ToSector)];
    }

    private IEnumerable<WayGoal> FindHere(WantedPay pay) =>
        systems.ShownStar is { } star ? finder.FindAround(star, pay) : sector.IsActive ? finder.FindInSector(pay) : [];

    private IEnumerable<WayGoal> FindOutside(WantedPay pay)
    {
        var star = systems.ShownStar?.StarPosition;
        return CanLeave ? finder.FindInSector(pay).Where(goal => goal.Place != star) : [];
    }

    private WayGoal ToSector(WayGoal goal) => new($"{goal.Name}: to the sector", "galaxy", goal.Place, wayOut.Take, IsShown: false);
}
