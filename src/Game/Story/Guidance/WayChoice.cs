namespace Quenvell.Game;

/// <summary>
/// Chooses where the guided way leads: to the nearest of what there is for the player. Wherever he flies, it leads there until he has been there, there is
/// nothing left to do, or he has another mission. Then comes the nearest other place.
/// </summary>
internal sealed class WayChoice(
    MissionGoals missions, NextWork work, SpaceGoals space, QuestMediator quests, LooseEnds ends, GuidedWay guidedWay, GuidedFlight flight,
    PlayerFreedom freedom, Stage stage, GameTime time) : ITickable
{
    private const double SecondsBetweenSearches = 0.4;

    /// <summary>So far from where he has been he has left it, as a share of the camera's height.</summary>
    private const float Left = 0.45f;

    /// <summary>As a share of the camera's height: who moves less between two searches rests.</summary>
    private const float Rest = 0.01f;

    private (MissionIDTypeEnum Mission, bool IsOpen, GameManagerSavableFlagKeysEnum End) _subject;
    private WayGoal? _reached;
    private Vector3 _middle;
    private double _next;

    /// <summary>Whoever has asked for the way leaves as soon as he is free, and listens meanwhile.</summary>
    public void Tick()
    {
        if (stage.Main is not { View: var view }) return;
        var isFree = guidedWay.IsAskedFor ? freedom.CanGoListening : freedom.CanGo;
        if (time.Elapsed >= _next || (guidedWay.IsAskedFor && isFree))
        {
            _next = time.Elapsed + SecondsBetweenSearches;
            guidedWay.LeadTo(Find(guidedWay.Goal, guidedWay.IsReached, SignPlaces.MiddleOf(view), view.Position.Y));
        }

        if (isFree) flight.GoOn();
    }

    /// <param name="last">What he was led to.</param>
    /// <param name="isThere">He has come to it, if only in passing.</param>
    /// <param name="middle">Where the camera looks.</param>
    /// <param name="height">Of the camera.</param>
    public WayGoal? Find(WayGoal? last, bool isThere, Vector3 middle, float height)
    {
        var next = FindNext(last, isThere, middle, height);
        // One thing at a time: a reward comes before the next errand, and so does the ending, unless he is on his way there.
        var isOnWay = guidedWay.IsAskedFor || guidedWay.IsFollowed;
        return next is { IsStop: false } && !isOnWay && (quests.IsRewardWaiting() || ends.IsEndingDue) ? null : next;
    }

    private WayGoal? FindNext(WayGoal? last, bool isThere, Vector3 middle, float height)
    {
        var rests = Vector3.Distance(middle, _middle) < Rest * height;
        _middle = middle;
        var subject = work.Subject;
        // By now something else may come first for the same mission, and whoever has asked for the way wants to go there.
        var mayStay = subject == _subject && !guidedWay.IsAskedFor;
        _subject = subject;
        var goals = FindAll();
        var kept = FindAgain(goals, last) ?? (mayStay && last is { Leave: null } old ? space.FindAgain(old) : null);
        var wasReached = last == _reached; // Planets move on meanwhile.
        _reached = kept is not null && (wasReached || (isThere && rests)) ? kept : FindAgain(goals, _reached) ?? _reached;
        if (kept is not { } goal || (goal == _reached && Vector3.Distance(goal.Place, middle) > Left * height))
            return FindNearest(goals, middle, _reached) ?? FindNearest(goals, middle);
        return goal;
    }

    private static WayGoal? FindAgain(List<WayGoal> goals, WayGoal? last) => last is { } goal ? SpaceGoals.FindAgain(goals, goal) : null;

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
        if (goals.Count == 0) goals = space.FindWaiting();
        return goals.Count > 0 ? goals : space.FindLandmarks();
    }
}
