namespace Quenvell.Game;

/// <summary>
/// Chooses the goal of the guided way: the nearest place where the player can do something. The goal stays until the player has been there, there is nothing
/// left to do, or the player has another mission. After a visit to another place the way leads to the same goal again.
/// </summary>
internal sealed class WayChoice(
    MissionGoals missions, NextWork work, SpaceGoals space, SpaceMediator view, QuestMediator quests, MissionChoice choice, LooseEnds ends,
    GuidedWay guidedWay)
{
    /// <summary>The player has left a goal once they are this far from it, as a fraction of the camera's height.</summary>
    private const float Left = 0.45f;

    /// <summary>The player visits a goal up to this distance, as a fraction of the camera's height.</summary>
    private const float Visit = 0.2f;

    /// <summary>The player rests if they move less than this between two searches, as a fraction of the camera's height.</summary>
    private const float Rest = 0.02f;

    private (MissionIDTypeEnum Mission, bool IsOpen, GameManagerSavableFlagKeysEnum End) _subject;
    private WayGoal? _reached;

    /// <summary>The goal from which the player has turned aside to visit another place.</summary>
    private WayGoal? _interrupted;

    private Vector3 _middle;
    private bool _isAtRest;

    /// <param name="last">The previous goal.</param>
    /// <param name="isThere">Whether the player has come to the previous goal, even if only in passing.</param>
    /// <param name="middle">The point that the camera looks at.</param>
    /// <param name="height">Height of the camera.</param>
    public WayGoal? Find(WayGoal? last, bool isThere, Vector3 middle, float height)
    {
        var next = FindNext(last, isThere, middle, height);
        // A waiting reward, the player's choice and the ending come before the next errand, unless the player is already on their way to that.
        return next is { IsStop: false } && !guidedWay.IsTaken && (quests.IsRewardWaiting() || choice.IsDue || ends.IsEndingDue) ? null : next;
    }

    /// <summary>
    /// Keeps the last goal, or the one that the player visits instead. If there is none, or the player has been there and flies on, returns the nearest other
    /// one. Planets that move past a resting player change nothing.
    /// </summary>
    private WayGoal? FindNext(WayGoal? last, bool isThere, Vector3 middle, float height)
    {
        var hasFlown = NoteFlight(middle, height);
        var aim = work.FindAim();
        var isSameWork = NoteSubject(aim);
        var wasReached = last == _reached; // Compared with the last goal, since planets move on meanwhile.
        var goals = FindAll(aim);
        var goal = FindAgain(goals, last) ?? (isSameWork && !wasReached ? FindReplaced(goals, last) : null);
        if (_isAtRest && hasFlown && goal is { } kept && !guidedWay.IsAskedFor)
        {
            goal = FindVisited(goals, kept, middle, Visit * height);
            if (goal != kept) _interrupted = wasReached ? null : kept;
        }

        var isReached = wasReached || (isThere && _isAtRest && goal is { } near && CanVisit(near));
        _reached = isReached && goal is not null ? goal : FindAgain(goals, _reached) ?? _reached;
        var hasLeft = hasFlown && goal == _reached && goal is { } old && Vector3.Distance(old.Place, middle) > Left * height;
        return goal is null || hasLeft ? FindOther(goals, isSameWork, middle) : goal;
    }

    /// <summary>Returns whether the player has moved since they last rested.</summary>
    private bool NoteFlight(Vector3 middle, float height)
    {
        var wasAtRest = _isAtRest;
        _isAtRest = Vector3.Distance(middle, _middle) < Rest * height;
        _middle = middle;
        return !_isAtRest || !wasAtRest;
    }

    /// <summary>Returns whether the player still works on the same as in the last search.</summary>
    private bool NoteSubject(Errand? aim)
    {
        var before = _subject;
        _subject = work.SubjectOf(aim);
        return _subject == before;
    }

    /// <summary>Returns the goal from which the player has turned aside, or else the nearest one where they haven't just been.</summary>
    private WayGoal? FindOther(List<WayGoal> goals, bool isSameWork, Vector3 middle)
    {
        var before = isSameWork ? FindAgain(goals, _interrupted) ?? FindReplaced(goals, _interrupted) : null;
        _interrupted = null;
        return before ?? FindNearest(goals, middle, besides: _reached) ?? FindNearest(goals, middle);
    }

    /// <summary>Over a sector the player only passes by a town. They visit it on its planet.</summary>
    private bool CanVisit(in WayGoal goal) => goal.Town is null || !view.IsOverSector;

    /// <summary>
    /// Returns the last goal if it still waits for the player, although another step now comes first for the same mission. Null if the other step can't wait:
    /// the player has asked for the way, must unload or be healed, carries what they came for, or a star ends soon.
    /// </summary>
    private WayGoal? FindReplaced(List<WayGoal> goals, WayGoal? last) =>
        last is { } old && (old.Leave is null || old.Town is not null) && !guidedWay.IsAskedFor
        && goals is not [{ IsCaught: true } or { IsAwaited: true } or { IsStop: true }, ..]
            ? space.FindAgain(old)
            : null;

    private static WayGoal? FindAgain(List<WayGoal> goals, WayGoal? last) => last is { } goal ? SpaceGoals.FindAgain(goals, goal) : null;

    /// <summary>Returns the goal that the player visits, which may be another one than the sign shows. Returns the old goal if there is none.</summary>
    private WayGoal FindVisited(List<WayGoal> goals, WayGoal old, Vector3 middle, float nearness) =>
        FindNearest(goals, middle) is { Leave: null } visited && Vector3.Distance(visited.Place, middle) < nearness && CanVisit(visited) ? visited : old;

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

    private List<WayGoal> FindAll(Errand? aim)
    {
        var goals = missions.Find(aim);
        return goals.Count > 0 ? goals : space.FindMeanwhile();
    }
}
