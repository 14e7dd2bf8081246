namespace Quenvell.UI;

/// <summary>
/// Of all fields only a few speak at a time: where the player can take or give something now, and where he is. The nearest come first.
/// </summary>
public sealed class FieldVoices(
    PlayerManager player, PlayerOnScreen body, PlayerPace pace, PlayerStorageManager storage, PlayableAreaMediator area, OpenBillboards billboards,
    GuidedWay guidedWay, SignRoom room, RealUniverse universe, GameTime time)
{
    private const int Most = 3;

    /// <summary>So far from the player a field is heard that serves him, and any other one.</summary>
    private const float Earshot = 75, Whisper = 34;

    /// <summary>So near he is at it.</summary>
    private const float AtField = 24;

    /// <summary>Who speaks already keeps his turn until another one is so much nearer.</summary>
    private const float Loyalty = 8;

    private const float Gap = 6;

    /// <summary>On the ground, behind the wall of light around the area.</summary>
    private const float ShadowOfWall = 16;

    private readonly List<FieldDiegetic> _labels = [];
    private readonly List<FieldDiegetic> _speaking = [];
    private readonly List<Box> _taken = [];
    private double _chosen = -1;

    /// <summary>Whether this one is to be read now.</summary>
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

    /// <summary>Once a tick, however many ask. No label lies on another one, on him and his load, on what he gathers, or on what else must be read.</summary>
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

    /// <summary>Over his head, where it rises.</summary>
    private Box FindGains()
    {
        var him = body.Body;
        return new Box(him.Centre.X - him.Height / 2, him.Y - him.Height, him.Height, him.Height);
    }

    /// <summary>How far it is from being heard. One that sleeps always tells its name to who has come to it.</summary>
    private float RemotenessOf(FieldDiegetic label, Vector3 place)
    {
        if (!label.IsAsleep && !universe.IsFamiliar) return float.PositiveInfinity; // He is on his way to his first field.
        var speaks = _speaking.Contains(label); // To who flies past none begins to speak: he couldn't read it.
        if (label.HotSpot is not { } field || (!pace.IsResting && !speaks) || IsBehindWall(field.Place)) return float.PositiveInfinity;
        if (!label.IsAsleep && IsGoal(field)) return float.PositiveInfinity; // The signpost speaks for it, which never says that it sleeps.
        if (billboards.AreAnyOpen && !(label.TellsMore && billboards.TellOf(field.Place, 1))) return float.PositiveInfinity;
        var distance = Vector2.Distance(field.WorldPosition, new Vector2(place.X, place.Z)) - (speaks ? Loyalty : 0);
        var whispers = label.IsAsleep ? distance < AtField : distance < Whisper && (label.TellsMore || !label.IsTended) && storage.FreeSpace > 0;
        return label.ServesPlayer ? distance : whispers ? distance + Earshot - Whisper : float.PositiveInfinity;
    }

    private bool IsGoal(HotSpotData field) =>
        guidedWay.Goal is { IsShown: true } goal && Vector3.Distance(goal.Place with { Y = 0 }, field.Place with { Y = 0 }) < field.Radius;

    private bool IsBehindWall(Vector3 field)
    {
        var (way, border) = ((field - PlayableAreaMediator.VisibleMiddle) with { Y = 0 }, area.GetVisibleBorder());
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
