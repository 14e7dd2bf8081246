namespace Quenvell.UI;

/// <summary>Finds the shortest way for a box to where it hides none of those that stand there already.</summary>
internal static class WayAround
{
    /// <summary>So much of the way back to where it has made room before counts: what turns slowly by must not let it jump.</summary>
    private const float Loyalty = 0.8f;

    public static bool IsTaken(List<Box> taken, in Box box)
    {
        foreach (var other in taken)
        {
            if (other.Common(box) is { Width: > 0.5f, Height: > 0.5f }) return true;
        }

        return false;
    }

    /// <summary>None if it lies in the area; to its upper left if it is too large for that.</summary>
    public static Vector2 Into(in Box area, in Box box) => new(
        Math.Clamp(box.X, area.X, Math.Max(area.X, area.Right - box.Width)) - box.X,
        Math.Clamp(box.Y, area.Y, Math.Max(area.Y, area.Bottom - box.Height)) - box.Y);

    public static bool IsInside(in Box area, in Box box) => Into(area, box).LengthSquared() < 0.25f;

    /// <summary>The shortest way leads to the very edge of something that is taken, so only these places are tried. Null if all are too far.</summary>
    /// <param name="taken">What it must not hide.</param>
    /// <param name="area">Which it must not leave.</param>
    /// <param name="box">Where it would like to stand.</param>
    /// <param name="last">The way that it has gone so far.</param>
    /// <param name="most">How far it may go aside and up or down.</param>
    public static Vector2? Find(List<Box> taken, in Box area, in Box box, Vector2 last, Vector2 most)
    {
        if (!IsTaken(taken, box)) return Vector2.Zero;
        var (best, way) = (float.PositiveInfinity, (Vector2?)null);
        for (var i = -1; i < 2 * taken.Count; i++)
        {
            var x = Aside(taken, box, i);
            if (MathF.Abs(x) >= best || MathF.Abs(x) > most.X) continue;
            for (var j = -1; j < 2 * taken.Count; j++)
            {
                var other = new Vector2(x, UpOrDown(taken, box, j));
                var cost = other.Length() + Loyalty * Vector2.Distance(other, last);
                if (cost >= best || MathF.Abs(other.Y) > most.Y) continue;
                var there = box.Moved(other.X, other.Y);
                if (!IsTaken(taken, there) && IsInside(area, there)) (best, way) = (cost, other);
            }
        }

        return way;
    }

    /// <summary>To one side of what is taken, each of which has two, or nowhere.</summary>
    private static float Aside(List<Box> taken, in Box box, int side) =>
        side < 0 ? 0 : side % 2 == 0 ? taken[side / 2].X - box.Right : taken[side / 2].Right - box.X;

    private static float UpOrDown(List<Box> taken, in Box box, int side) =>
        side < 0 ? 0 : side % 2 == 0 ? taken[side / 2].Y - box.Bottom : taken[side / 2].Bottom - box.Y;
}
