namespace Quenvell.UI;

/// <summary>
/// Finds the place for a card next to its thing. The card is on the right, where players know its buttons, and goes to the left, above or below only if it
/// would hide much more on the right. It never covers its thing, unless the HUD would hide it everywhere else.
/// </summary>
internal static class BesideThing
{
    /// <summary>Cost of sliding along a side. A card that covers another thing completely costs 1.</summary>
    private const float Slide = 0.06f;

    /// <summary>Cost of leaving the current place.</summary>
    private const float Move = 0.1f;

    /// <summary>Cost of touching another thing at all.</summary>
    private const float Touch = 0.15f;

    /// <summary>
    /// Factors for covering what must stay visible, another star or planet, anything else, and all loose atoms together. Covering <see cref="Own"/>, the card's
    /// own thing, is worse than all of these, except that the HUD would hide the card's buttons.
    /// </summary>
    public const float Fixed = 10, World = 2, Usual = 1, Atoms = 2.4f;

    private const float Own = 5;

    private static readonly (Vector2 Way, float Cost)[] Sides = [(new(1, 0), 0), (new(-1, 0), 0.35f), (new(0, -1), 0.4f), (new(0, 1), 0.45f)];
    private static readonly float[] Slides = [0, -0.25f, 0.25f, -0.5f, 0.5f];

    /// <param name="taken">Areas that the card should not hide, with the factors above.</param>
    /// <param name="area">The area in which the card must stay.</param>
    /// <param name="thing">The thing that the card describes.</param>
    /// <param name="gap">Distance between the card and its thing.</param>
    /// <param name="now">The card's current place, or null.</param>
    public static Box Find(List<(Box Area, float Factor)> taken, in Box area, in Box thing, Vector2 size, float gap, in Box? now)
    {
        var least = float.PositiveInfinity;
        var best = default(Box);
        var around = thing.Inset(-gap / 2);
        foreach (var (way, price) in Sides)
        {
            foreach (var slide in Slides)
            {
                var middle = thing.Centre + way * (thing.Size / 2 + size / 2 + new Vector2(gap)) + new Vector2(way.Y, way.X) * slide * size;
                var box = Box.Around(middle, size.X, size.Y);
                var into = WayAround.Into(area, box);
                box = box.Moved(into.X, into.Y);
                var cost = price + MathF.Abs(slide) * Slide + Own * Hidden(around, box)
                    + (now is { } there && Vector2.Distance(there.Centre, box.Centre) > gap ? Move : 0);
                for (var i = 0; i < taken.Count && cost < least; i++) cost += taken[i].Factor * Hidden(taken[i].Area, box);
                if (cost < least) (least, best) = (cost, box);
            }
        }

        return best;
    }

    /// <summary>Returns the area from the player to the edge of the screen, on the side that is turned away from the thing.</summary>
    public static Box FindBehind(in Box player, in Box thing, in Box area)
    {
        var way = player.Centre - thing.Centre;
        if (MathF.Abs(way.X) > MathF.Abs(way.Y))
            return way.X > 0 ? player with { Width = Math.Max(0, area.Right - player.X) } : new Box(area.X, player.Y, player.Right - area.X, player.Height);
        return way.Y > 0 ? player with { Height = Math.Max(0, area.Bottom - player.Y) } : new Box(player.X, area.Y, player.Width, player.Bottom - area.Y);
    }

    private static float Hidden(in Box other, in Box card) =>
        other.Common(card) is { Width: > 0.5f, Height: > 0.5f } common
            ? Touch + common.Width * common.Height / Math.Min(card.Width * card.Height, other.Width * other.Height)
            : 0;
}
