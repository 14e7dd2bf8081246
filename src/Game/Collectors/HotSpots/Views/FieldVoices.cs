namespace Quenvell.UI;

/// <summary>
/// Chooses the few fields whose labels are visible: those where the player can collect or deliver something, and those that they are at. The nearest come
/// first.
/// </summary>
public sealed class FieldVoices(
    PlayerManager player, PlayerOnScreen body, PlayerPace pace, PlayerStorageManager storage, PlayableAreaMediator area, OpenBillboards billboards,
    GuidedWay guidedWay, SignRoom room, RealUniverse universe, GameTime time)
{
    private const int Most = 3;

    /// <summary>Largest distance from the player to a field with a visible label, if the field serves the player and if it doesn't.</summary>
    private const float Earshot = 75, Whisper = 34;

    /// <summary>Largest distance from the player to a field that can't be used yet and shows its name.</summary>
    private const float AtField = 24;

    /// <summary>A visible label is replaced only by one that is nearer by this distance.</summary>
    private const float Loyalty = 8;

    private const float Gap = 6;

    /// <summary>World units on the ground that are hidden behind the wall of light around the area.</summary>
    private const float ShadowOfWall = 16;

    private readonly List<FieldDiegetic> _labels = [];
    private readonly List<FieldDiegetic> _speaking = [];
    private readonly List<Box> _taken = [];
    private double _chosen = -1;

    /// <summary>Returns whether the label is visible now.</summary>
    public bool IsHeard(FieldDiegetic label)
    {
        if (_chosen != time.Elapsed) Choose();
        return _speaking.Contains(label);
    }

    internal void Add(FieldDiegetic label)
    {
        _labels.Add(label);
        label.Object.Lifetime.Ending += () =>
        {
            _labels.Remove(label);
            _speaking.Remove(label);
        };
    }

    /// <summary>Runs once per tick. A label must not cover another label, the pilot, their gains, or anything else that must be readable.</summary>
    private void Choose()
    {
        _chosen = time.Elapsed;
        if (player.GetPlayerPosition() is not { } place || !universe.IsOn)
        {
            _speaking.Clear();
            return;
        }

        foreach (var label in _labels) label.Remoteness = RemotenessOf(label, place);
        _labels.Sort(static (one, other) => one.Remoteness.CompareTo(other.Remoteness));
        _speaking.Clear();
        _taken.Clear();
        _taken.Add(FindGains());
        foreach (var label in _labels)
        {
            if (_speaking.Count == Most || label.Remoteness > Earshot) return;
            var box = ((Widget)label.Object).ScreenBox;
            if (room.IsTaken(box, SignRank.Name) || IsTaken(box) || !room.IsOnScreen(box)) continue;
            _speaking.Add(label);
            _taken.Add(box);
        }
    }

    /// <summary>Returns the area above the pilot's head, where gained resources rise.</summary>
    private Box FindGains()
    {
        var pilot = body.Body;
        return new Box(pilot.Centre.X - pilot.Height / 2, pilot.Y - pilot.Height, pilot.Height, pilot.Height);
    }

    /// <summary>
    /// Returns the sort key of a label, or infinity if the label must be hidden. A field that can't be used yet shows its name to a player nearby.
    /// </summary>
    private float RemotenessOf(FieldDiegetic label, Vector3 place)
    {
        if (!label.IsAsleep && !universe.IsFamiliar) return float.PositiveInfinity; // The player is on the way to their first field.
        var speaks = _speaking.Contains(label); // No new label appears while the player flies past and couldn't read it.
        if (label.HotSpot is not { } field || (!pace.IsResting && !speaks) || IsBehindWall(field.Place)) return float.PositiveInfinity;
        if (!label.IsAsleep && IsGoal(field)) return float.PositiveInfinity; // The signpost already names this field, but never says that it can't be used yet.
        if (billboards.AreAnyOpen && !(label.TellsMore && billboards.TellOf(field.Place, 1))) return float.PositiveInfinity;
        var distance = Vector2.Distance(field.WorldPosition, new Vector2(place.X, place.Z)) - (speaks ? Loyalty : 0);
        var whispers = label.IsAsleep ? distance < AtField : distance < Whisper && (label.TellsMore || !label.IsTended) && storage.FreeSpace > 0;
        return label.ServesPlayer ? distance : whispers ? distance + Earshot - Whisper : float.PositiveInfinity;
    }

    private bool IsGoal(HotSpotData field) =>
        guidedWay.Goal is { IsShown: true } goal && Vector3.Distance(goal.Place with { Y = 0 }, field.Place with { Y = 0 }) < field.Radius;

    private bool IsBehindWall(Vector3 field)
    {
        var way = (field - PlayableAreaMediator.VisibleMiddle) with { Y = 0 };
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
