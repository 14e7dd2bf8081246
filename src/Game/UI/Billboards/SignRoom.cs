using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>
/// One layout for all that is shown over the world. Nothing lies on the HUD, on the player with his load and his golden arrow, on a sign that goes before it,
/// or on its <see cref="SignObstacles"/>. What can move asks for the shortest way to where it hides nothing, what can't fades.
/// </summary>
public sealed class SignRoom(
    HudParts hud, PlayerOnScreen player, PlayerArrowMark arrow, OpenBillboards billboards, PlacedLabels labels, ThingsOnScreen things, GuidedWay guidedWay,
    Stage stage, GameTime time)
{
    /// <summary>Between two of them, to the edge of the screen, and how far one moves at most, in units of the canvases.</summary>
    private const float Gap = 8, Edge = 16, Farthest = 420;

    /// <summary>To the HUD and to billboards, or it would be taken for a part of them.</summary>
    private const float Distance = 20;

    /// <summary>Between a card and what it tells of.</summary>
    private const float Joint = 32;

    /// <summary>Below the balances, for what is gained to rise there.</summary>
    internal const float Gains = 64;

    /// <summary>Of the golden arrow, and of what a billboard tells of.</summary>
    private const float ArrowRadius = 50, ThingRadius = 100;

    /// <summary>The camera has come to rest when it moves less in a tick.</summary>
    private const float StillWithin = 0.02f;

    private readonly List<(Widget Sign, SignRank Rank)> _signs = [];
    private readonly List<Box> _fixed = [];
    private readonly List<Box> _taken = [];
    private double _measured = -1;
    private Vector3 _camera;
    private bool _isMoving;

    /// <summary>The golden arrow before the player, in pixels; null while there is none.</summary>
    internal Box? Arrow => arrow.Place is { } mark && stage.Main is { } camera
        ? Box.Around(camera.View.ToScreen(mark), 2 * ArrowRadius * Scale, 2 * ArrowRadius * Scale)
        : null;

    private float Scale => Canvas.ScaleFor(stage.Screen);

    /// <summary>Around each thing, in pixels.</summary>
    private float Room => Gap * Scale;

    /// <summary>Below the balances, and a little away from the edges.</summary>
    private Box FreeArea
    {
        get
        {
            var (edge, screen) = (Edge * Scale, stage.Screen);
            var top = Math.Max(edge, hud.Top + Gains * Scale);
            return new Box(edge, top, screen.X - 2 * edge, screen.Y - edge - top);
        }
    }

    /// <summary>Others of a later rank make room for it while it is to be seen.</summary>
    public void Add(Widget sign, SignRank rank)
    {
        _signs.Add((sign, rank));
        sign.Lifetime.Ending += () => _signs.RemoveAll(other => other.Sign == sign);
    }

    /// <summary>Whether something lies there that goes before a sign of this rank.</summary>
    public bool IsTaken(in Box box, SignRank rank)
    {
        var obstacles = Measure(rank);
        if (obstacles.HasFlag(SignObstacles.Fields) && !_isMoving) things.AddFields(_taken, Room, own: null); // No sign dodges each field that passes by.
        return WayAround.IsTaken(_taken, box);
    }

    /// <summary>A sign of this rank can stand there, and all of it is to be seen.</summary>
    public bool IsFree(in Box box, SignRank rank) => IsOnScreen(box) && !IsTaken(box, rank);

    /// <summary>One that can make room, such as the signpost, or the stick lies there.</summary>
    public bool IsUnderSign(in Box box)
    {
        foreach (var (sign, _) in _signs)
        {
            if (sign is { ActiveInTree: true, Alpha: > 0 } && sign.ScreenBox.Meets(box)) return true;
        }

        return false;
    }

    /// <summary>The golden arrow before the player lies there.</summary>
    public bool IsOnArrow(in Box box) => Arrow is { } mark && mark.Meets(box);

    /// <summary>A billboard hides much of it.</summary>
    public bool IsArrowCovered => Arrow is { } mark && billboards.Cover(mark.Inset(mark.Width / 4));

    /// <summary>A price or another label that keeps its place lies there.</summary>
    public bool IsOnLabel(in Box box) => labels.Cover(box);

    /// <summary>So much of it lies below the picture, in pixels.</summary>
    public float BelowPicture(in Box box) => Math.Max(0, box.Bottom - FreeArea.Bottom);

    /// <summary>All of it is to be seen, below the top of the HUD.</summary>
    public bool IsOnScreen(in Box box) => WayAround.IsInside(FreeArea, box);

    /// <summary>Some of it lies behind the HUD.</summary>
    public bool IsUnderHud(in Box box)
    {
        foreach (var part in hud.Boxes) if (part.Meets(box)) return true;
        return false;
    }

    /// <summary>Where a card hides least beside what it tells of. All in pixels.</summary>
    /// <param name="size">Of the card.</param>
    /// <param name="setting">What it stands beside.</param>
    /// <param name="thing">What it tells of there: its line leads to that, not across the player or his arrow.</param>
    /// <param name="about">The place of that.</param>
    /// <param name="now">Where it stands already, if it does.</param>
    public Box FindStand(Vector2 size, in Box setting, in Box thing, Vector3 about, in Box? now)
    {
        Measure(SignRank.Billboard, about);
        labels.AddTo(_taken, Room);
        things.AddFields(_taken, Room, about);
        things.AddBuildings(_taken, Room, about, areBuilt: true);
        things.AddWorlds(_taken, Room, about);
        var (goal, pilot, mark, scale) = (thing, player.WithLoad, Arrow ?? default, Scale);
        return BesideThing.Find(_taken, _fixed.Count, FreeArea, setting, size, Joint * scale, now, LeadsAcross);

        bool LeadsAcross(Box card)
        {
            var line = CardLine.Between(card, goal, scale);
            return line.Crosses(pilot) || line.Crosses(mark);
        }
    }

    /// <summary>
    /// The shortest way for such a sign to where it hides nothing, or at least nothing that can't make room; none if that is too far away. All in pixels.
    /// </summary>
    /// <param name="box">Where it would like to stand.</param>
    /// <param name="rank">What it makes room for.</param>
    /// <param name="last">The way that it has gone so far.</param>
    /// <param name="about">The place that it tells of, over which it may stand.</param>
    public Vector2 FindWay(in Box box, SignRank rank, Vector2 last = default, Vector3? about = null)
    {
        var obstacles = Measure(rank, about);
        if (obstacles.HasFlag(SignObstacles.Fields)) things.AddFields(_taken, Room, about);
        if (rank == SignRank.Name) things.AddWorlds(_taken, Room); // What stands still, such as their own names, doesn't ask for a way.
        var area = FreeArea;
        var onScreen = WayAround.Into(area, box);
        var there = box.Moved(onScreen.X, onScreen.Y);
        return onScreen + (Find() ?? FindBesideFixed() ?? default);

        Vector2? Find() => WayAround.Find(_taken, area, there, last - onScreen, new Vector2(Farthest * Scale));

        // Better over a planet or another sign than behind the HUD.
        Vector2? FindBesideFixed()
        {
            _taken.RemoveRange(_fixed.Count, _taken.Count - _fixed.Count);
            return Find();
        }
    }

    private SignObstacles Measure(SignRank rank, Vector3? about = null)
    {
        var obstacles = rank.FindObstacles();
        if (_measured != time.Elapsed) MeasureFixed();
        _taken.Clear();
        _taken.AddRange(CollectionsMarshal.AsSpan(_fixed));
        if (Arrow is { } mark) Take(_taken, mark);
        if (obstacles.HasFlag(SignObstacles.GuidedGoal) && guidedWay.Goal is { Leave: null, IsShown: true, Radius: > 0 } goal && !IsAt(about, goal))
            Take(_taken, things.BodyOf(goal.Place, goal.Radius));
        if (obstacles.HasFlag(SignObstacles.Sites)) things.AddSites(_taken, Room, guidedWay.Goal?.Place);
        if (obstacles.HasFlag(SignObstacles.Billboards))
        {
            foreach (var box in billboards.Boxes) Take(_taken, box, Distance);
        }

        if (obstacles.HasFlag(SignObstacles.OpenThings) && stage.Main is { } main)
        {
            foreach (var place in billboards.Places) Take(_taken, Below(place, main.View));
        }

        if (obstacles.HasFlag(SignObstacles.Labels)) labels.AddTo(_taken, Room);
        if (obstacles.HasFlag(SignObstacles.Worlds)) things.AddWorlds(_taken, Room);
        foreach (var (sign, its) in _signs)
        {
            if (its < rank && sign is { ActiveInTree: true, Alpha: > 0 }) Take(_taken, sign.ScreenBox);
        }

        return obstacles;
    }

    /// <summary>What makes room for nobody, once a tick.</summary>
    private void MeasureFixed()
    {
        _measured = time.Elapsed;
        _fixed.Clear();
        foreach (var part in hud.Boxes) Take(_fixed, part, Distance);
        Take(_fixed, HudParts.StickOn(stage.Screen));
        Take(_fixed, player.WithLoad);
        if (stage.Main is not { } camera) return;
        (_isMoving, _camera) = (Vector3.Distance(camera.View.Position, _camera) > StillWithin, camera.View.Position);
    }

    private static bool IsAt(Vector3? place, in WayGoal goal) =>
        place is { } there && Vector3.Distance(there with { Y = 0 }, goal.Place with { Y = 0 }) < 2 * goal.Radius;

    /// <summary>What a billboard points at, down to its foot.</summary>
    private Box Below(Vector3 top, in CameraView view)
    {
        var (from, to, radius) = (view.ToScreen(top), view.ToScreen(top with { Y = 0 }), new Vector2(ThingRadius * Scale));
        return new Box(Vector2.Min(from, to) - radius, Vector2.Abs(to - from) + 2 * radius);
    }

    private void Take(List<Box> taken, in Box box, float gap = Gap)
    {
        if (box is { Width: > 0, Height: > 0 }) taken.Add(box.Inset(-gap * Scale));
    }
}
