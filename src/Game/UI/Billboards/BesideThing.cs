namespace Quenvell.UI;

/// <summary>
/// Finds the place for a card next to its thing. The card is usually on the right, but can be on the left, above or below if it hides less there. It never
/// covers its thing, unless the HUD would hide it everywhere else.
/// </summary>
internal static class BesideThing
{
    /// <summary>Costs of choosing a later side, and of sliding along a side. A card that covers other things with its whole area costs 1.</summary>
    private const float NextSide = 0.04f, Slide = 0.06f;

    /// <summary>Cost of leaving the current place.</summary>
    private const float Move = 0.1f;

    /// <summary>Cost of touching another thing at all.</summary>
    private const float Touch = 0.15f;

    /// <summary>Factors for covering things that must stay visible, and the card's own thing. It is worse if the HUD hides the card's buttons.</summary>
    private const float Fixed = 10, Own = 5;

    /// <summary>Cost of a line across the player or their arrow. It is higher than that of choosing any other side.</summary>
    private const float Across = 0.3f;

    private static readonly Vector2[] Sides = [new(1, 0), new(-1, 0), new(0, -1), new(0, 1)];
    private static readonly float[] Slides = [0, -0.25f, 0.25f, -0.5f, 0.5f];

    /// <param name="taken">Areas that the card should not hide.</param>
    /// <param name="fixedOnes">Number of areas at the start of the list that the card must not hide.</param>
    /// <param name="area">The area in which the card must stay.</param>
    /// <param name="thing">The thing that the card describes.</param>
    /// <param name="gap">Distance between the card and its thing.</param>
    /// <param name="now">The card's current place, or null.</param>
    /// <param name="leadsAcross">Returns whether the line from a place to the thing would cross the player or their arrow.</param>
    public static Box Find(
        List<Box> taken, int fixedOnes, in Box area, in Box thing, Vector2 size, float gap, in Box? now, Predicate<Box>? leadsAcross = null)
    {
        var least = float.PositiveInfinity;
        var best = default(Box);
        var around = thing.Inset(-gap / 2);
        for (var side = 0; side < Sides.Length; side++)
        {
            foreach (var slide in Slides)
            {
                var way = Sides[side];
                var middle = thing.Centre + way * (thing.Size / 2 + size / 2 + new Vector2(gap)) + new Vector2(way.Y, way.X) * slide * size;
                var box = Box.Around(middle, size.X, size.Y);
                var into = WayAround.Into(area, box);
                box = box.Moved(into.X, into.Y);
                var cost = side * NextSide + MathF.Abs(slide) * Slide + Own * Hidden(around, box)
                    + (now is { } there && Vector2.Distance(there.Centre, box.Centre) > gap ? Move : 0)
                    + (leadsAcross?.Invoke(box) == true ? Across : 0);
                for (var i = 0; i < taken.Count && cost < least; i++) cost += (i < fixedOnes ? Fixed : 1) * Hidden(taken[i], box);
                if (cost < least) (least, best) = (cost, box);
            }
        }

        return best;
    }

    private static float Hidden(in Box other, in Box card) =>
        other.Common(card) is { Width: > 0.5f, Height: > 0.5f } common ? Touch + common.Width * common.Height / (card.Width * card.Height) : 0;
}
