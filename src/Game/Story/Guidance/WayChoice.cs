namespace Quenvell.Game;

/// <summary>
/// Chooses the goal of the guided way: the nearest place where the player can do something. The goal stays until the player has been there, there is nothing
/// left to do, or the player has another mission.
/// </summary>
internal sealed class WayChoice(
    MissionGoals missions, NextWork work, SpaceGoals space, QuestMediator quests, MissionChoice choice, LooseEnds ends, GuidedWay guidedWay,
    GuidedFlight flight, PlayerFreedom freedom, Stage stage, GameTime time) : ITickable
{
    private const double SecondsBetweenSearches = 0.6;

    /// <summary>The player has left a goal once they are this far from it, as a fraction of the camera's height.</summary>
    private const float Left = 0.45f;

    /// <summary>The player visits a goal up to this distance, as a fraction of the camera's height.</summary>
    private const float Visit = 0.2f;

    /// <summary>The player rests if they move less than this between two searches, as a fraction of the camera's height.</summary>
    private const float Rest = 0.01f;

    private (MissionIDTypeEnum Mission, bool IsOpen, GameManagerSavableFlagKeysEnum End) _subject;
    private WayGoal? _reached;
    private Vector3 _middle;
    private double _next;

    /// <summary>A player who has asked for the way leaves as soon as they are free, even while somebody is talking to them.</summary>
    public void Tick()
    {
        if (stage.Main is not { View: var view }) return;
        var isFree = guidedWay.IsAskedFor ? freedom.CanSetOut : freedom.CanGo;
        if (time.Elapsed >= _next || (guidedWay.IsAskedFor && isFree))
        {
            _next = time.Elapsed + SecondsBetweenSearches;
            guidedWay.LeadTo(Find(guidedWay.Goal, guidedWay.IsReached, SignPlaces.MiddleOf(view), view.Position.Y));
        }

        if (isFree) flight.GoOn();
    }

    /// <param name="last">The previous goal.</param>
    /// <param name="isThere">Whether the player has come to the previous goal, even if only in passing.</param>
    /// <param name="middle">The point that the camera looks at.</param>
    /// <param name="height">Height of the camera.</param>
    public WayGoal? Find(WayGoal? last, bool isThere, Vector3 middle, float height)
    {
        var next = FindNext(last, isThere, middle, height);
        // A waiting reward, the player's choice and the ending come before the next errand, unless the player is already on their way to that.
        var isOnWay = guidedWay.IsAskedFor || guidedWay.IsFollowed;
        return next is { IsStop: false } && !isOnWay && (quests.IsRewardWaiting() || choice.IsDue || ends.IsEndingDue) ? null : next;
    }

    private WayGoal? FindNext(WayGoal? last, bool isThere, Vector3 middle, float height)
    {
        var rests = Vector3.Distance(middle, _middle) < Rest * height;
        _middle = middle;
        var subject = work.Subject;
        // Another step may come first for the same mission by now, and a player who has asked for the way or has come to the old goal wants to go there. A star
        // that ends soon comes first, and so does the way home with what the player came for.
        var goals = FindAll();
        var mayStay = subject == _subject && !guidedWay.IsAskedFor && last != _reached
            && goals is not [{ IsCaught: true } or { IsAwaited: true } or { IsStop: true }, ..];
        _subject = subject;
        var kept = FindAgain(goals, last) ?? (mayStay && last is { Leave: null } old ? space.FindAgain(old) : null);
        if (rests && kept is { } other && !guidedWay.IsAskedFor) kept = FindVisited(goals, other, middle, Visit * height);
        var wasReached = last == _reached; // Compared with the previous goal, since planets move on meanwhile.
        _reached = kept is not null && (wasReached || (isThere && rests)) ? kept : FindAgain(goals, _reached) ?? _reached;
        if (kept is not { } goal || (goal == _reached && Vector3.Distance(goal.Place, middle) > Left * height))
            return FindNearest(goals, middle, _reached) ?? FindNearest(goals, middle);
        return goal;
    }

    private static WayGoal? FindAgain(List<WayGoal> goals, WayGoal? last) => last is { } goal ? SpaceGoals.FindAgain(goals, goal) : null;

    /// <summary>Returns the goal that the player visits, which may be another one than the sign shows. Returns the old goal if there is none.</summary>
    private static WayGoal FindVisited(List<WayGoal> goals, WayGoal old, Vector3 middle, float nearness) =>
        FindNearest(goals, middle) is { Leave: null } visited && Vector3.Distance(visited.Place, middle) < nearness ? visited : old;

    private static WayGoal? FindNearest(List<WayGoal> goals, Vector3 place, WayGoal? besides = null)
    {
        WayGoal? nearest = null;
        foreach (var goal in goals)
        {
            if (goal == besides) continue;
            if (nearest is not { } other || Vector3.DistanceSquared(goal.Place, place) < Vector3.DistanceSquared(other.Place, place)) nearest = goal;
        }

        return nearest;
    }

    private List<WayGoal> FindAll()
    {
        var goals = missions.Find();
        return goals.Count > 0 ? goals : space.FindAny();
    }
}
