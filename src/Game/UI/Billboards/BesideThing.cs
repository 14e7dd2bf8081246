namespace Quenvell.UI;

/// <summary>Where a card stands: at the right of its thing, or at the left, above or below it where it hides less there. It never lies on its thing.</summary>
internal static class BesideThing
{
    /// <summary>What it costs to stand at the next side, and so far up or down there, as much as to hide such a share of the card behind something.</summary>
    private const float NextSide = 0.04f, Slide = 0.06f;

    /// <summary>To leave where it stands already.</summary>
    private const float Move = 0.1f;

    /// <summary>To touch something at all.</summary>
    private const float Touch = 0.15f;

    /// <summary>How much worse it is to lie on what makes room for nobody.</summary>
    private const float Fixed = 10;

    /// <summary>To lead across the player or his arrow: as much as to stand at any other side.</summary>
    private const float Across = 0.3f;

    private static readonly Vector2[] Sides = [new(1, 0), new(-1, 0), new(0, -1), new(0, 1)];
    private static readonly float[] Slides = [0, -0.25f, 0.25f, -0.5f, 0.5f];

    /// <param name="taken">What it should leave free.</param>
    /// <param name="fixedOnes">How many of them, from the first on, it must leave free.</param>
    /// <param name="area">Which it doesn't leave.</param>
    /// <param name="thing">What it is about.</param>
    /// <param name="size">Of the card.</param>
    /// <param name="gap">Between both.</param>
    /// <param name="now">Where it stands already.</param>
    /// <param name="leadsAcross">Whether its line would lie on the player or his arrow from there.</param>
    public static Box Find(
        List<Box> taken, int fixedOnes, in Box area, in Box thing, Vector2 size, float gap, in Box? now, Predicate<Box>? leadsAcross = null)
    {
        var (least, best, around) = (float.PositiveInfinity, default(Box), thing.Inset(-gap / 2));
        for (var side = 0; side < Sides.Length; side++)
        {
            foreach (var slide in Slides)
            {
                var way = Sides[side];
                var middle = thing.Centre + way * (thing.Size / 2 + size / 2 + new Vector2(gap)) + new Vector2(way.Y, way.X) * slide * size;
                var box = Box.Around(middle, size.X, size.Y);
                var into = WayAround.Into(area, box);
                box = box.Moved(into.X, into.Y);
                var cost = side * NextSide + MathF.Abs(slide) * Slide + Fixed * Hidden(around, box)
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
