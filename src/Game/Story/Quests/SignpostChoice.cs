namespace Quenvell.UI;

/// <summary>
/// Chooses what the signpost leads to: the nearest of what there is for the player, but one that he is on his way to stays until he has turned away
/// from it.
/// </summary>
internal sealed class SignpostChoice(MissionGoals missions, SpaceGoals space)
{
    /// <summary>So much farther than he has been from it already, as a share of the camera's height.</summary>
    private const float TurnedAway = 0.45f;

    /// <summary>As a share of the camera's height: who moves less between two searches rests.</summary>
    private const float Rest = 0.01f;

    private float _leastWay = float.PositiveInfinity;
    private Vector3 _middle;

    /// <summary>At the last search he had hardly moved since the one before.</summary>
    public bool PlayerRests { get; private set; }

    /// <param name="last">What he is on his way to.</param>
    /// <param name="middle">Where the camera looks.</param>
    /// <param name="height">Of the camera.</param>
    public WayGoal? Find(WayGoal? last, Vector3 middle, float height)
    {
        var goals = missions.Find();
        if (goals.Count == 0) goals = space.FindWaiting();
        if (goals.Count == 0) goals = space.FindLandmarks();
        var kept = last is { } old && goals.Exists(goal => goal.Name == old.Name) ? FindNearest(goals, old.Place) : null;
        var way = kept is { } there ? Vector3.Distance(there.Place, middle) : float.PositiveInfinity;
        PlayerRests = Vector3.Distance(middle, _middle) < Rest * height;
        (_leastWay, _middle) = (PlayerRests ? way : Math.Min(_leastWay, way), middle); // What turns away from who rests isn't his doing.
        var next = way < _leastWay + TurnedAway * height ? kept : FindNearest(goals, middle);
        if (next != kept) _leastWay = float.PositiveInfinity;
        return next;
    }

    private static WayGoal? FindNearest(List<WayGoal> goals, Vector3 place)
    {
        WayGoal? nearest = null;
        foreach (var goal in goals)
        {
            if (nearest is not { } other || Vector3.DistanceSquared(goal.Place, place) < Vector3.DistanceSquared(other.Place, place)) nearest = goal;
        }

        return nearest;
    }
}
