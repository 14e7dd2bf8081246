using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>
/// One layout for all that is shown over the world. Nothing lies on the HUD, on the player with his load and his golden arrow, or on what he has
/// come to or is on his way to; and of two signs the one of the lower <see cref="SignRank"/> makes room. What can move asks for the shortest way to where it
/// hides nothing, what can't fades.
/// </summary>
public sealed class SignRoom(
    HudParts hud, PlayerOnScreen player, PlayerArrowMark arrow, OpenBillboards billboards, PlacedLabels labels, GuidedWay guidedWay, World world, Stage stage,
    GameTime time)
{
    /// <summary>Between two of them, to the edge of the screen, and how far one moves at most, in units of the canvases.</summary>
    private const float Gap = 8, Edge = 16, Farthest = 420;

    /// <summary>So much of the way back to where it has made room before counts: what turns slowly by must not let it jump.</summary>
    private const float Loyalty = 0.8f;

    /// <summary>Below the balances, for what is gained to rise there.</summary>
    internal const float Gains = 64;

    /// <summary>Of the golden arrow, and of what a billboard stands over.</summary>
    private const float ArrowRadius = 50, ThingRadius = 100;

    /// <summary>How much of a field that a billboard isn't about must be seen beside it, as a share of its radius.</summary>
    private const float FieldCore = 0.75f;

    /// <summary>Of a planet with its rings, to each side, and with what stands on it, above.</summary>
    private const float Breadth = 1.3f, Height = 1.7f;

    /// <summary>Where the stick lies, in the lower left corner.</summary>
    private static readonly Vector2 Stick = new(200, 190);

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly List<(Widget Sign, SignRank Rank)> _signs = [];
    private readonly List<Box> _fixed = [];
    private readonly List<Box> _taken = [];
    private double _measured = -1;

    private float Scale => Canvas.ScaleFor(stage.Screen);

    /// <summary>Others of a later rank make room for it while it is to be seen.</summary>
    public void Add(Widget sign, SignRank rank)
    {
        _signs.Add((sign, rank));
        sign.Lifetime.Ending += () => _signs.RemoveAll(other => other.Sign == sign);
    }

    /// <summary>Whether something lies there that goes before a sign of this rank.</summary>
    public bool IsTaken(in Box box, SignRank rank)
    {
        Measure(rank);
        return IsTaken(box);
    }

    /// <summary>One that can make room, such as the signpost, lies there.</summary>
    public bool IsUnderSign(in Box box)
    {
        foreach (var (sign, _) in _signs)
        {
            if (sign is { ActiveInTree: true, Alpha: > 0 } && sign.ScreenBox.Common(box) is { Width: > 0, Height: > 0 }) return true;
        }

        return false;
    }

    /// <summary>All of it is to be seen, below the top of the HUD.</summary>
    public bool IsOnScreen(in Box box) => WayOnScreen(box).LengthSquared() < 0.25f;

    /// <summary>The shortest way for such a sign to where it hides nothing; none if that is too far away. All in pixels.</summary>
    /// <param name="box">Where it would like to stand.</param>
    /// <param name="rank">What it makes room for.</param>
    /// <param name="last">The way that it has gone so far.</param>
    /// <param name="about">The place that it tells of, over which it may stand.</param>
    /// <param name="inSight">The radius of what is there, if it must not stand over it.</param>
    /// <param name="beside">So far to either side of there the player may turn up.</param>
    public Vector2 FindWay(in Box box, SignRank rank, Vector2 last = default, Vector3? about = null, float inSight = 0, float beside = 0)
    {
        Measure(rank, about);
        if (beside > 0 && about is { } middle)
        {
            Take(_taken, player.BodyAt(middle - CameraGround.Right * beside));
            Take(_taken, player.BodyAt(middle + CameraGround.Right * beside));
        }

        if (inSight > 0 && about is { } place && stage.Main is { } camera) Take(_taken, BodyOf(place, inSight, camera.View));
        var onScreen = WayOnScreen(box);
        var there = box.Moved(onScreen.X, onScreen.Y);
        var others = _taken.Count;
        if (rank == SignRank.Billboard && about is { } own) TakeNeighbours(own);
        var way = _taken.Count > others ? FindWayAside(there, last - onScreen, new Vector2(BillboardPointer.Reach, 0)) : null;
        _taken.RemoveRange(others, _taken.Count - others);
        return onScreen + (way ?? FindWayAside(there, last - onScreen, new Vector2(Farthest)) ?? default);
    }

    /// <param name="box">Where the sign would like to stand.</param>
    /// <param name="last">The way that it has gone so far.</param>
    /// <param name="most">How far it may go aside and up or down, in units of the canvases.</param>
    /// <returns>Null if it finds no room there.</returns>
    private Vector2? FindWayAside(in Box box, Vector2 last, Vector2 most)
    {
        if (!IsTaken(box)) return Vector2.Zero;
        var (best, way, farthest) = (float.PositiveInfinity, (Vector2?)null, most * Scale);
        for (var i = -1; i < 2 * _taken.Count; i++)
        {
            var x = WayAcross(box, i);
            if (MathF.Abs(x) >= best || MathF.Abs(x) > farthest.X) continue;
            for (var j = -1; j < 2 * _taken.Count; j++)
            {
                var other = new Vector2(x, WayDown(box, j));
                var cost = other.Length() + Loyalty * Vector2.Distance(other, last);
                if (cost >= best || MathF.Abs(other.Y) > farthest.Y || box.Moved(other.X, other.Y) is var there && (IsTaken(there) || !IsOnScreen(there)))
                    continue;
                (best, way) = (cost, other);
            }
        }

        return way;
    }

    /// <summary>To one side of what is taken, or none.</summary>
    private float WayAcross(in Box box, int index) => index < 0 ? 0 : index % 2 == 0 ? _taken[index / 2].X - box.Right : _taken[index / 2].Right - box.X;

    private float WayDown(in Box box, int index) => index < 0 ? 0 : index % 2 == 0 ? _taken[index / 2].Y - box.Bottom : _taken[index / 2].Bottom - box.Y;

    private Vector2 WayOnScreen(in Box box)
    {
        var (edge, screen) = (Edge * Scale, stage.Screen);
        var top = Math.Max(edge, hud.Top + Gains * Scale);
        return new Vector2(
            Math.Clamp(box.X, edge, Math.Max(edge, screen.X - edge - box.Width)) - box.X,
            Math.Clamp(box.Y, top, Math.Max(top, screen.Y - edge - box.Height)) - box.Y);
    }

    private bool IsTaken(in Box box)
    {
        foreach (var taken in _taken)
        {
            if (taken.Common(box) is { Width: > 0.5f, Height: > 0.5f }) return true;
        }

        return false;
    }

    private void Measure(SignRank rank, Vector3? about = null)
    {
        if (_measured != time.Elapsed) MeasureFixed();
        _taken.Clear();
        _taken.AddRange(CollectionsMarshal.AsSpan(_fixed));
        // What it is called stands close to it.
        if (rank < SignRank.Name && guidedWay.Goal is { Leave: null, IsShown: true, Radius: > 0 } goal && !IsAt(about, goal) && stage.Main is { } camera)
            Take(_taken, BodyOf(goal.Place, goal.Radius, camera.View));
        if (rank > SignRank.Billboard)
        {
            foreach (var box in billboards.Boxes) Take(_taken, box);
            if (rank < SignRank.Name && stage.Main is { } main)
            {
                foreach (var place in billboards.Places) Take(_taken, Below(place, main.View));
            }

            labels.AddTo(_taken, Gap * Scale);
        }

        foreach (var (sign, its) in _signs)
        {
            if (its < rank && sign is { ActiveInTree: true, Alpha: > 0 }) Take(_taken, sign.ScreenBox);
        }
    }

    /// <summary>What makes room for nobody, once a tick.</summary>
    private void MeasureFixed()
    {
        _measured = time.Elapsed;
        _fixed.Clear();
        foreach (var part in hud.Boxes) Take(_fixed, part);
        Take(_fixed, new Box(new Vector2(0, stage.Screen.Y - Stick.Y * Scale), Stick * Scale));
        Take(_fixed, player.WithLoad);
        if (stage.Main is not { } camera) return;
        if (arrow.Place is { } mark) Take(_fixed, Box.Around(camera.View.ToScreen(mark), 2 * ArrowRadius * Scale, 2 * ArrowRadius * Scale));
    }

    /// <summary>Names, and fields that one could take for those that the billboard is about.</summary>
    private void TakeNeighbours(Vector3 own)
    {
        if (stage.Main is not { } camera) return;
        labels.AddTo(_taken, Gap * Scale);
        foreach (var archetype in _fields)
        {
            foreach (var field in archetype.Span<FieldComponentData>())
            {
                var (place, radius) = (field.HotSpot.Place, FieldCore * field.HotSpot.Radius);
                if (Vector3.Distance(place, own with { Y = place.Y }) < field.HotSpot.Radius || !camera.View.Sees(place, radius)) continue;
                var (middle, side) = (camera.View.ToScreen(place), camera.View.ToScreen(place + CameraGround.Right * radius));
                var back = camera.View.ToScreen(place + CameraGround.Ahead * radius);
                Take(_taken, Box.Around(middle, 2 * MathF.Abs(side.X - middle.X), 2 * MathF.Abs(back.Y - middle.Y)));
            }
        }
    }

    private static bool IsAt(Vector3? place, in WayGoal goal) =>
        place is { } there && Vector3.Distance(there with { Y = 0 }, goal.Place with { Y = 0 }) < 2 * goal.Radius;

    private static Box BodyOf(Vector3 thing, float size, in CameraView view)
    {
        var place = view.ToScreen(thing);
        var radius = place.Y - view.ToScreen(thing + view.Up * size).Y;
        return new Box(place.X - Breadth * radius, place.Y - Height * radius, 2 * Breadth * radius, (1 + Height) * radius);
    }

    /// <summary>What a billboard points at, down to its foot.</summary>
    private Box Below(Vector3 top, in CameraView view)
    {
        var (from, to, radius) = (view.ToScreen(top), view.ToScreen(top with { Y = 0 }), new Vector2(ThingRadius * Scale));
        return new Box(Vector2.Min(from, to) - radius, Vector2.Abs(to - from) + 2 * radius);
    }

    private void Take(List<Box> taken, in Box box)
    {
        if (box is { Width: > 0, Height: > 0 }) taken.Add(box.Inset(-Gap * Scale));
    }
}
