/*
 * Answers questions about room for signs as if the screen were free: adding a sign or label stores
 * nothing, no box counts as taken, and ways come back as zero, so the order of calls doesn't
 * matter.
 */
#pragma warning disable CA1822, RCS1163, IDE0060
namespace Quenvell.UI;

// Signs don't make room for each other. These answers go with the last question.

public enum SignRank
{
    Billboard,
    Signpost,
    Number,
}

public sealed class SignRoom
{
    public void Add(Widget sign, SignRank rank) { }

    public bool IsTaken(in Box box, SignRank rank) => false;

    public bool IsUnderSign(in Box box) => false;

    public Vector2 FindWay(in Box box, SignRank rank, Vector2 last = default, Vector3? about = null) => default;
}

public sealed class PlacedLabels
{
    public void Add(Widget label) { }

    public void Add(Widget label, Func<Vector3?> subject) { }

    public bool HasTitle(string text) => false;
}

public sealed class ThingsOnScreen
{
    public Box Standing(Vector3 top, float radius) => default;
}

internal static class WayAround
{
    /// <summary>
    /// Two opposite corners suffice, since the sides of both boxes are parallel to the axes.
    /// </summary>
    public static bool IsInside(in Box area, in Box box) => area.Contains(new Vector2(box.X, box.Y)) && area.Contains(new Vector2(box.Right, box.Bottom));

    public static Vector2? Find(List<Box> taken, in Box area, in Box box, Vector2 last, Vector2 most) => Vector2.Zero;
}
