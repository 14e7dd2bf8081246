namespace Quenvell.UI;

/// <summary>
/// Chooses the few fields whose labels are visible: those where the player can collect or deliver something, and those that they are at. The nearest come
/// first.
/// </summary>
public sealed class VisibleFieldLabels(
    PlayerManager player, PlayerOnScreen body, PlayerPace pace, PlayerStorageManager storage, PlayableAreaMediator area, OpenBillboards billboards,
    GuidedWay guidedWay, SignRoom room, RealUniverse universe, GameTime time)
{
    private const int MostLabels = 3;

    /// <summary>Largest distance from the player to a field with a visible label, if the field serves the player.</summary>
    private const float FarthestUseful = 75;

    /// <summary>The same distance for other fields.</summary>
    private const float FarthestOther = 34;

    /// <summary>The same distance for fields that can't be used yet. They only show their name.</summary>
    private const float FarthestLocked = 24;

    /// <summary>A visible label is replaced only by one that is nearer by this distance.</summary>
    private const float ClearlyNearer = 8;

    /// <summary>Least distance between two labels, in pixels.</summary>
    private const float Gap = 6;

    /// <summary>World units on the ground that are hidden behind the wall of light around the area.</summary>
    private const float ShadowOfWall = 16;

    private readonly List<FieldDiegetic> _labels = [];
    private readonly List<FieldDiegetic> _visible = [];
    private readonly List<Box> _taken = [];
    private double _chosenAt = -1;

    /// <summary>Returns whether the label is visible now.</summary>
    public bool Contains(FieldDiegetic label)
    {
        if (_chosenAt != time.Elapsed) Choose();
        return _visible.Contains(label);
    }

    internal void Add(FieldDiegetic label)
    {
        _labels.Add(label);
        label.Object.Lifetime.Ending += () =>
        {
            _labels.Remove(label);
            _visible.Remove(label);
        };
    }

    /// <summary>Runs once per tick. A label must not cover another label, the pilot, their gains, or anything else that must be readable.</summary>
    private void Choose()
    {
        _chosenAt = time.Elapsed;
        if (player.GetPlayerPosition() is not { } place || !universe.IsOn)
        {
            _visible.Clear();
            return;
        }

        foreach (var label in _labels) label.Rank = CanShow(label) ? RankOf(label, place) : float.PositiveInfinity;
        _labels.Sort(static (one, other) => one.Rank.CompareTo(other.Rank));
        _visible.Clear();
        _taken.Clear();
        _taken.Add(FindGains());
        foreach (var label in _labels)
        {
            if (_visible.Count == MostLabels || label.Rank > FarthestUseful) return;
            var box = label.Widget.ScreenBox;
            if (IsTaken(box) || !room.IsFree(box, SignRank.Name)) continue;
            _visible.Add(label);
            _taken.Add(box);
        }
    }

    /// <summary>Returns the area above the pilot's head, where gained resources rise.</summary>
    private Box FindGains()
    {
        var pilot = body.Body;
        return new Box(pilot.Centre.X - pilot.Height / 2, pilot.Y - pilot.Height, pilot.Height, pilot.Height);
    }

    private bool CanShow(FieldDiegetic label)
    {
        if (label.HotSpot is not { } field || IsBehindWall(field.Place)) return false;

        // No new label appears while the player flies past and couldn't read it.
        if (!pace.IsResting && !_visible.Contains(label)) return false;

        // An open billboard needs the player's attention. Only the label of its own field may add something.
        if (billboards.AreAnyOpen && !(label.AddsToBillboard && billboards.IsAnyAbout(field.Place, 1))) return false;

        // Players on the way to their first field need no others. The signpost names its goal, but never says that the field can't be used yet.
        return label.IsLocked || (universe.IsFamiliar && !IsGoal(field));
    }

    /// <summary>Returns the sort key of a label, or infinity if its field is too far away. Fields that serve the player come before all others.</summary>
    private float RankOf(FieldDiegetic label, Vector3 place)
    {
        var distance = Vector2.Distance(label.HotSpot!.WorldPosition, new Vector2(place.X, place.Z)) - (_visible.Contains(label) ? ClearlyNearer : 0);
        if (label.ServesPlayer) return distance;
        var isNear = label.IsLocked
            ? distance < FarthestLocked
            : distance < FarthestOther && (label.AddsToBillboard || !label.HasGraviton) && storage.FreeSpace > 0;
        return isNear ? distance + FarthestUseful - FarthestOther : float.PositiveInfinity;
    }

    private bool IsGoal(HotSpotData field) =>
        guidedWay.Goal is { IsShown: true } goal && Vector3.Distance(goal.Place.Flat(), field.Place.Flat()) < field.Radius;

    private bool IsBehindWall(Vector3 field)
    {
        var way = (field - PlayableAreaMediator.VisibleMiddle).Flat();
        var border = area.GetVisibleBorder();
        return way.Length() > border || (way - CameraGround.Ahead * ShadowOfWall).Length() > border;
    }

    private bool IsTaken(in Box box)
    {
        foreach (var taken in _taken)
        {
            if (taken.Meets(Box.Around(box.Centre, box.Width + 2 * Gap, box.Height + 2 * Gap))) return true;
        }

        return false;
    }
}
