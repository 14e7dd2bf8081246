using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.Game;

/// <summary>Finds what waits for the player in the current view of space or in the sector around it.</summary>
public sealed class SpaceGoals(
    SpaceGoalFinder finder, SpareGoals spare, StarUses uses, Landmarks landmarks, SpaceMediator space, StarMediator stars, SupernovaRemnants remnants,
    WayToSector wayOut)
{
    /// <summary>What the player can do with stars, the best first.</summary>
    internal static readonly SpaceGoalEnum[] StarWork = [StarCore, RegionCore, StarSite, FreeRegion];

    /// <summary>Greatest distance that a planet moves within a few seconds.</summary>
    private const float Drift = 40;

    /// <summary>
    /// Says what the player can do with the core of an old star somewhere in the sector, or what another star would be good for. Empty if there is nothing.
    /// </summary>
    public string TellStarWork()
    {
        if (stars.GetDataFromSave().Count == 0) return ""; // A quest leads to the first star.
        var goals = finder.FindInSector(WantedPay.Best).Where(goal => !spare.Contains(goal)).ToList();
        return FirstOf(StarWork, goals, static _ => true) is not None and var kind
            ? TellStarWork(goals.Find(goal => goal.Kind == kind))
            : "";
    }

    /// <summary>Whether anything waits for the player that isn't always there, such as a free orbit.</summary>
    public bool HasWork => FindReachable(WantedPay.Best).Any(goal => !spare.Contains(goal));

    /// <inheritdoc cref="WayToSector.IsOpen"/>
    internal bool CanLeave => wayOut.IsOpen;

    /// <summary>Returns what the player can do while their mission has to wait.</summary>
    public List<WayGoal> FindMeanwhile() => FindWaiting().ConvertAll(goal => goal with
    {
        Meanwhile = goal.Kind is StarSite or FreeRegion ? $"Meanwhile, {StringUtils.Uncapitalize(TellStarWork(goal))}" : "",
    });

    /// <summary>
    /// Returns what waits for the player. Goals that give something at once hide all others, wherever they are. Free orbits are returned only if there is
    /// nothing else, since there nearly always is one.
    /// </summary>
    public List<WayGoal> FindWaiting()
    {
        var here = FindHere(WantedPay.Best).Where(goal => !spare.Contains(goal)).ToList();
        if (here.Exists(IsReady)) return here.FindAll(IsReady);
        var outside = FindOutside(WantedPay.Best).Where(goal => !spare.Contains(goal)).ToList();
        if (outside.Exists(IsReady)) return outside.FindAll(IsReady).ConvertAll(ToSector);
        if (here.Count > 0) return here;
        return outside.Count > 0 ? outside.ConvertAll(ToSector) : [.. FindHere(WantedPay.Best).Where(static goal => goal.Kind == FreeOrbit)];
    }

    /// <summary>
    /// Returns the goals of the first of these kinds that exists anywhere in the sector. If there are none, returns what else waits, landmarks, or the way out
    /// of the solar system.
    /// </summary>
    public List<WayGoal> FindFirst(SpaceGoalEnum[] kinds, WantedPay pay, Func<WayGoal, bool> isWanted)
    {
        var first = FirstOf(kinds, FindReachable(pay), isWanted);
        if (first != None) return Find(pay, goal => goal.Kind == first && isWanted(goal));
        var waiting = FindWaiting();
        if (waiting.Exists(static goal => goal.Kind != FreeOrbit)) return waiting;
        if (space.IsOverSector) return landmarks.FindAll();
        return CanLeave ? [.. landmarks.BlackHoles.Select(ToSector)] : waiting;
    }

    /// <summary>
    /// Returns the wanted goals in the current view. If a solar system has none, returns those in its sector, which first lead the player out.
    /// </summary>
    public List<WayGoal> Find(WantedPay pay, Func<WayGoal, bool> isWanted)
    {
        var here = FindHere(pay).Where(isWanted).ToList();
        return here.Count > 0 ? here : [.. FindOutside(pay).Where(isWanted).Select(ToSector)];
    }

    /// <summary>Returns a goal of the first of these kinds that the player can reach from here, or null.</summary>
    public WayGoal? FindSite(params SpaceGoalEnum[] kinds)
    {
        var goals = FindReachable(WantedPay.Best).ToList();
        var kind = FirstOf(kinds, goals, static _ => true);
        return kind == None ? null : goals.Find(goal => goal.Kind == kind);
    }

    /// <summary>Returns the core of the star at which the player is, if they only have to take it, otherwise null.</summary>
    public WayGoal? FindReadyCore() =>
        space.ShownStar is { } star && remnants.IsReadyToTake(star) ? finder.CoreOf(star) with { Task = "take it" } : null;

    /// <summary>
    /// Returns the current state of an earlier goal, or null if it no longer waits for the player in this view. A town waits even if the player is in another
    /// solar system.
    /// </summary>
    public WayGoal? FindAgain(WayGoal last)
    {
        if (spare.Contains(last)) return null;
        if (FindAgain(FindHere(WantedPay.Best), last) is { } here)
            return spare.Contains(here) ? null : here with { Task = last.Task, Meanwhile = last.Meanwhile };
        return last.Town is not null && FindAgain(FindOutside(WantedPay.Best), last) is { } outside && !spare.Contains(outside) ? ToSector(outside) : null;
    }

    /// <summary>
    /// Returns the same goal from a new list, or null. It may have moved a little since, or the player may have come to its star. A town may pay something else
    /// by now.
    /// </summary>
    public static WayGoal? FindAgain(IEnumerable<WayGoal> goals, WayGoal last)
    {
        foreach (var goal in goals) if (IsSame(goal, last)) return goal;
        return null;
    }

    /// <summary>Whether the goal is at this place, or was there a few seconds ago.</summary>
    public static bool IsAt(in WayGoal goal, Vector3 place) => Vector3.Distance(goal.Place, place) < Drift;

    /// <summary>Returns the way to a star that ends soon. It begins with the way out of another solar system.</summary>
    internal WayGoal WayTo(StarData star)
    {
        var goal = landmarks.Of(star) with { Task = "explodes soon", IsAwaited = true };
        return space.ShownStar is { } shown && shown != star && CanLeave ? ToSector(goal) : goal;
    }

    /// <summary>
    /// Returns the way out of the solar system to a goal. The button that the player has to press says where it leads, so a town keeps its text.
    /// </summary>
    internal WayGoal ToSector(WayGoal goal) =>
        new(goal.Town is null ? $"{goal.Name}: to the sector" : goal.Text, "galaxy", goal.Place, wayOut.Take, IsShown: false)
        {
            Site = goal.Site, IsAwaited = goal.IsAwaited, Town = goal.Town,
        };

    /// <summary>Returns None if no wanted goal is of these kinds.</summary>
    internal static SpaceGoalEnum FirstOf(SpaceGoalEnum[] kinds, IEnumerable<WayGoal> goals, Func<WayGoal, bool> isWanted)
    {
        var first = kinds.Length;
        foreach (var goal in goals)
            if (Array.IndexOf(kinds, goal.Kind, 0, first) is >= 0 and var earlier && isWanted(goal)) first = earlier;

        return first < kinds.Length ? kinds[first] : None;
    }

    private string TellStarWork(in WayGoal goal) => goal switch
    {
        { Kind: FreeRegion } => "Light a star in a far region",
        { Site: { } site } => uses.Tell(site),
        _ => "A star core waits",
    };

    private static bool IsSame(in WayGoal goal, in WayGoal last) => last.Town is { } town
        ? goal.Town == town
        : goal.Name == last.Name && (goal.Planet is null ? IsAt(goal, last.Place) : goal.Planet == last.Planet);

    /// <summary>Whether the goal gives something to the player at once.</summary>
    private static bool IsReady(WayGoal goal) => goal.Kind is PaidDelivery or Delivery or StarCore or RegionCore or BlackHole;

    private IEnumerable<WayGoal> FindReachable(WantedPay pay) => FindHere(pay).Concat(FindOutside(pay));

    private IEnumerable<WayGoal> FindHere(WantedPay pay) =>
        space.ShownStar is { } star ? finder.FindAround(star, pay) : space.IsOverSector ? finder.FindInSector(pay) : [];

    private IEnumerable<WayGoal> FindOutside(WantedPay pay)
    {
        var star = space.ShownStar?.StarPosition;
        return CanLeave ? finder.FindInSector(pay).Where(goal => goal.Place != star) : [];
    }
}
