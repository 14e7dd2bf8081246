using System.Runtime.InteropServices;

namespace Quenvell.UI;

/// <summary>Finds the shortest way for a box to a place where it covers nothing.</summary>
internal static class WayAround
{
    /// <summary>How much the distance from the previous place counts. Without this, a sign would jump whenever things move slowly.</summary>
    private const float Loyalty = 0.8f;

    /// <summary>
    /// From this distance on, all places are equally far from the previous one, so that a box that had to go far comes back as soon as it can. A share of the
    /// greatest distance.
    /// </summary>
    private const float Elsewhere = 0.4f;

    /// <summary>Boxes may overlap by this much, in pixels.</summary>
    private const float Overlap = 0.5f;

    public static bool IsTaken(List<Box> taken, in Box box) => IsTaken(CollectionsMarshal.AsSpan(taken), box);

    /// <summary>
    /// Returns the way that moves the box into the area, or zero if it is already inside. A box that is too large is aligned with the upper left corner.
    /// </summary>
    public static Vector2 Into(in Box area, in Box box) => new(
        Math.Clamp(box.X, area.X, Math.Max(area.X, area.Right - box.Width)) - box.X,
        Math.Clamp(box.Y, area.Y, Math.Max(area.Y, area.Bottom - box.Height)) - box.Y);

    public static bool IsInside(in Box area, in Box box) => Into(area, box).LengthSquared() < 0.25f;

    /// <summary>
    /// Returns the shortest way to a free place, or null if every free place is too far away. The shortest way always ends at the edge of a taken box, so only
    /// such places are tried.
    /// </summary>
    /// <param name="taken">Boxes that must not be covered.</param>
    /// <param name="box">The place at which the box would like to be.</param>
    /// <param name="last">The way that the box has moved so far.</param>
    /// <param name="most">The greatest distance in each direction.</param>
    public static Vector2? Find(List<Box> taken, in Box area, in Box box, Vector2 last, Vector2 most)
    {
        if (!IsTaken(taken, box)) return Vector2.Zero;
        var best = float.PositiveInfinity;
        Vector2? way = null;
        Span<Box> inColumn = stackalloc Box[taken.Count]; // Only these can be in the way above and below a place.
        for (var i = -1; i < 2 * taken.Count; i++)
        {
            var x = Aside(taken, box, i);
            if (MathF.Abs(x) >= best || MathF.Abs(x) > most.X) continue;
            var column = box.Moved(x, 0);
            if (!IsInside(area, column with { Y = area.Y, Height = 0 })) continue;
            var count = 0;
            foreach (var other in taken)
            {
                if (MathF.Min(other.Right, column.Right) - MathF.Max(other.X, column.X) > Overlap) inColumn[count++] = other;
            }

            for (var j = -1; j < 2 * taken.Count; j++)
            {
                var other = new Vector2(x, UpOrDown(taken, box, j));
                var cost = other.Length() + Loyalty * Math.Min(Vector2.Distance(other, last), Elsewhere * most.X);
                if (cost >= best || MathF.Abs(other.Y) > most.Y) continue;
                var there = box.Moved(other.X, other.Y);
                if (IsInside(area, there) && !IsTaken(inColumn[..count], there)) (best, way) = (cost, other);
            }
        }

        return way;
    }

    private static bool IsTaken(ReadOnlySpan<Box> taken, in Box box)
    {
        foreach (ref readonly var other in taken)
        {
            if (other.Common(box) is { Width: > Overlap, Height: > Overlap }) return true;
        }

        return false;
    }

    /// <summary>Returns the horizontal way to the left or right side of a taken box, or 0 for -1. Each taken box has two sides.</summary>
    private static float Aside(List<Box> taken, in Box box, int side) =>
        side < 0 ? 0 : side % 2 == 0 ? taken[side / 2].X - box.Right : taken[side / 2].Right - box.X;

    private static float UpOrDown(List<Box> taken, in Box box, int side) =>
        side < 0 ? 0 : side % 2 == 0 ? taken[side / 2].Y - box.Bottom : taken[side / 2].Bottom - box.Y;
}
