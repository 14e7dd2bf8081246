using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>
/// The layout of all signs over the world. No sign may cover the HUD, signs of a higher rank, or its <see cref="SignObstacles"/>. Signs that can
/// move ask for the shortest way to a free place; others fade out.
/// </summary>
public sealed class SignRoom(
    HudParts hud, PlayerOnScreen player, PlayerArrowMark arrow, OpenBillboards billboards, PlacedLabels labels, ThingsOnScreen things,
    GuidedWay guidedWay, Stage stage, GameTime time)
{
    /// <summary>Distance between two signs, and greatest distance that a sign moves, in units of the canvas.</summary>
    private const float Gap = 8, Farthest = 420;

    /// <summary>Distance to the HUD and to billboards. A closer sign would look like a part of them.</summary>
    private const float Distance = 20;

    /// <summary>Radius of a thing that a billboard describes.</summary>
    private const float ThingRadius = 100;

    /// <summary>The camera counts as resting if it moves less than this in a tick.</summary>
    private const float StillWithin = 0.02f;

    private readonly List<(Widget Sign, SignRank Rank)> _signs = [];
    private readonly List<Box> _fixed = [];
    private readonly List<Box> _taken = [];
    private int _parts; // Number of areas of the HUD at the start of the first list. The player follows.
    private int _firm; // Number of areas at the start of the list above that nothing may cover.
    private int _cards; // Number of areas up to the last billboard. These follow the firm ones.
    private double _measured = -1;
    private Vector3 _camera;
    private bool _isMoving;

    private float Scale => Canvas.ScaleFor(stage.Screen);

    /// <summary>Distance to keep around each thing, in pixels.</summary>
    private float Room => Gap * Scale;

    /// <summary>Adds a sign. While it is visible, signs of a lower rank make way for it.</summary>
    public void Add(Widget sign, SignRank rank)
    {
        _signs.Add((sign, rank));
        sign.Lifetime.Ending += () => _signs.RemoveAll(other => other.Sign == sign);
    }

    /// <summary>Returns whether this area contains anything that a sign of this rank must not cover.</summary>
    public bool IsTaken(in Box box, SignRank rank)
    {
        var obstacles = Measure(rank);
        if (obstacles.HasFlag(SignObstacles.Fields) && !_isMoving) things.AddFields(_taken, Room, own: null); // Passing fields don't push signs around.
        return WayAround.IsTaken(_taken, box);
    }

    /// <summary>Returns whether a sign of this rank would be completely visible here and cover nothing important.</summary>
    public bool IsFree(in Box box, SignRank rank) => WayAround.IsInside(hud.FreeArea, box) && !IsTaken(box, rank);

    /// <summary>Returns whether a card would hide most of the atoms that the player has to gather around a star.</summary>
    public bool HidesAtoms(in Box card) => things.AreLooseAtomsIn(card);

    /// <summary>Returns how far a sign must move to be completely in the picture, in units of the canvas. Its area is in pixels.</summary>
    public Vector2 FindWayIn(in Box sign) => WayAround.Into(hud.FreeArea, sign) / Scale;

    /// <summary>Returns whether a movable sign, such as the signpost, overlaps this area.</summary>
    public bool IsUnderSign(in Box box)
    {
        foreach (var (sign, _) in _signs)
        {
            if (sign.IsVisible && sign.ScreenBox.Meets(box)) return true;
        }

        return false;
    }

    /// <summary>
    /// Returns the shortest way for a sign to a place where it covers nothing, or at least nothing that can't move. Returns zero if every such place is too far
    /// away. All in pixels.
    /// </summary>
    /// <param name="box">The place at which the sign would like to be.</param>
    /// <param name="last">The way that the sign has moved so far.</param>
    /// <param name="about">The place that the sign describes. The sign may cover it.</param>
    /// <param name="subject">An area that the sign leaves free if it can. It would rather cover the pilot.</param>
    /// <param name="sign">The sign itself, if it also makes way for those of its own rank that were added before it.</param>
    public Vector2 FindWay(
        in Box box, SignRank rank, Vector2 last = default, Vector3? about = null, in Box subject = default, Widget? sign = null)
    {
        var obstacles = Measure(rank, about, sign);
        Take(_taken, subject);
        if (obstacles.HasFlag(SignObstacles.Fields)) things.AddFields(_taken, Room, about);
        if (rank == SignRank.Name) things.AddWorlds(_taken, Room); // Only moving signs ask for a way, so the names of the planets themselves aren't affected.
        var area = hud.FreeArea;
        var onScreen = WayAround.Into(area, box);
        var there = box.Moved(onScreen.X, onScreen.Y);
        // It is better to cover a planet or another sign than a card with buttons, and better to cover a card than to be hidden by the HUD.
        return onScreen + (Find() ?? FindOverPilot(subject) ?? FindBeside(_cards) ?? FindBeside(_firm) ?? default);

        Vector2? Find() => WayAround.Find(_taken, area, there, last - onScreen, new Vector2(Farthest * Scale));

        Vector2? FindOverPilot(in Box subject)
        {
            if (subject is not { Width: > 0 } || _firm == _parts) return null;
            var pilot = _taken[_parts];
            _taken.RemoveAt(_parts);
            var way = Find();
            _taken.Insert(_parts, pilot);
            return way;
        }

        Vector2? FindBeside(int first)
        {
            _taken.RemoveRange(first, _taken.Count - first);
            return Find();
        }
    }

    /// <summary>
    /// Like <see cref="FindWay"/>, for a sign that has a usual place. Returns how far it must stand aside from there, in units of the canvas.
    /// </summary>
    /// <param name="now">Where the sign is now, in pixels.</param>
    /// <param name="aside">How far it already stands aside, in units of the canvas.</param>
    /// <param name="subject">An area that the sign leaves free if it can, in pixels.</param>
    public Vector2 FindAside(in Box now, SignRank rank, Vector2 aside, in Box subject = default)
    {
        var last = aside * Scale;
        return FindWay(now.Moved(-last.X, -last.Y), rank, last, subject: subject) / Scale;
    }

    private SignObstacles Measure(SignRank rank, Vector3? about = null, Widget? own = null)
    {
        var obstacles = rank.FindObstacles();
        if (_measured != time.Elapsed) MeasureFixed();
        _taken.Clear();
        var hasPlayer = obstacles.HasFlag(SignObstacles.Player);
        _taken.AddRange(CollectionsMarshal.AsSpan(_fixed)[..(hasPlayer ? _fixed.Count : _parts)]);
        if (hasPlayer && arrow.Area is { } mark) Take(_taken, mark);
        if (obstacles.HasFlag(SignObstacles.Pilot)) Take(_taken, player.Body, gap: 0);
        _firm = _taken.Count;
        if (obstacles.HasFlag(SignObstacles.Billboards))
        {
            foreach (var box in billboards.Boxes) Take(_taken, box, Distance);
        }

        _cards = _taken.Count;
        if (obstacles.HasFlag(SignObstacles.GuidedGoal) && guidedWay.Goal is { Leave: null, IsShown: true, Radius: > 0 } goal && !IsAt(about, goal))
            Take(_taken, things.BodyOf(goal.Place, goal.Radius));
        if (obstacles.HasFlag(SignObstacles.Sites)) things.AddSites(_taken, Room, guidedWay.Goal?.Place);
        if (obstacles.HasFlag(SignObstacles.OpenThings) && stage.Main is { } main)
        {
            foreach (var place in billboards.Places) Take(_taken, Below(place, main.View));
        }

        if (obstacles.HasFlag(SignObstacles.Labels)) labels.AddTo(_taken, Room);
        if (obstacles.HasFlag(SignObstacles.Worlds)) things.AddWorlds(_taken, Room);
        var isBefore = own is not null;
        foreach (var (sign, its) in _signs)
        {
            isBefore &= sign != own;
            if ((its < rank || (isBefore && its == rank)) && sign.IsVisible) Take(_taken, sign.ScreenBox);
        }

        return obstacles;
    }

    /// <summary>Measures the HUD and the player. Done once per tick.</summary>
    private void MeasureFixed()
    {
        _measured = time.Elapsed;
        _fixed.Clear();
        foreach (var part in hud.Boxes) Take(_fixed, part, Distance);
        Take(_fixed, HudParts.StickOn(stage.Screen));
        _parts = _fixed.Count;
        Take(_fixed, player.WithLoad);
        if (stage.Main is not { } camera) return;
        _isMoving = Vector3.Distance(camera.View.Position, _camera) > StillWithin;
        _camera = camera.View.Position;
    }

    private static bool IsAt(Vector3? place, in WayGoal goal) =>
        place is { } there && Vector3.Distance(there.Flat(), goal.Place.Flat()) < 2 * goal.Radius;

    /// <summary>Returns the area from a point that a billboard describes down to the ground.</summary>
    private Box Below(Vector3 top, in CameraView view)
    {
        var from = view.ToScreen(top);
        var to = view.ToScreen(top.Flat());
        var radius = new Vector2(ThingRadius * Scale);
        return new Box(Vector2.Min(from, to) - radius, Vector2.Abs(to - from) + 2 * radius);
    }

    private void Take(List<Box> taken, in Box box, float gap = Gap)
    {
        if (box is { Width: > 0, Height: > 0 }) taken.Add(box.Inset(-gap * Scale));
    }
}
