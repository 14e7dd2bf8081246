namespace Quenvell.UI;

/// <summary>The line from a card to its thing, in pixels of the screen.</summary>
/// <param name="Start">Start on the edge of the card.</param>
/// <param name="End">End slightly inside the edge of the thing.</param>
/// <param name="IsShown">Whether the card is far enough from its thing for a line.</param>
internal readonly record struct CardLine(Vector2 Start, Vector2 End, bool IsShown)
{
    /// <summary>Least distance between the line and the corners of the card, in units of the canvas.</summary>
    private const float Corner = 36;

    /// <summary>Distance of the line's end from the middle of the thing, as a share of the thing's radius.</summary>
    private const float Rim = 0.85f;

    /// <param name="arrow">The line passes this area if it can, by starting nearer to a corner of the card.</param>
    public static CardLine Between(in Box card, in Box thing, float scale, in Box? arrow = null)
    {
        var inner = card.Inset(Corner * scale);
        var line = From(card, inner, thing, thing.Centre);
        if (arrow is not { } area || !line.Crosses(area)) return line;
        if (From(card, inner, thing, inner.Position) is var first && !first.Crosses(area)) return first;
        return From(card, inner, thing, inner.Position + inner.Size) is var last && !last.Crosses(area) ? last : line;
    }

    /// <summary>Returns the part of the line that leads up to a box.</summary>
    public CardLine UpTo(in Box box) => FindStartIn(box) is { } part ? this with { End = Vector2.Lerp(Start, End, part), IsShown = part > 0 } : this;

    public bool Crosses(in Box box) => FindStartIn(box) is not null;

    /// <summary>Returns the line that starts as near as possible to a point, on the edge of the card that faces the thing.</summary>
    private static CardLine From(in Box card, in Box inner, in Box thing, Vector2 point)
    {
        var goal = thing.Centre;
        var beside = Math.Max(card.X - goal.X, goal.X - card.Right);
        var start = beside >= Math.Max(card.Y - goal.Y, goal.Y - card.Bottom)
            ? new Vector2(goal.X < card.X ? card.X : card.Right, Math.Clamp(point.Y, inner.Y, Math.Max(inner.Y, inner.Bottom)))
            : new Vector2(Math.Clamp(point.X, inner.X, Math.Max(inner.X, inner.Right)), goal.Y < card.Y ? card.Y : card.Bottom);
        var half = Vector2.Max(thing.Size / 2, Vector2.One);
        var outwards = (start - goal) / half;
        return new CardLine(start, goal + half * Rim * outwards.Direction(), outwards.Length() > 1);
    }

    /// <summary>Returns where the line enters a box, as a share of its length, or null.</summary>
    private float? FindStartIn(in Box box)
    {
        if (!IsShown || box is not { Width: > 0, Height: > 0 }) return null;
        var way = End - Start;
        var from = 0f;
        var to = 1f;
        return Cut(Start.X, way.X, box.X, box.Right) && Cut(Start.Y, way.Y, box.Y, box.Bottom) ? from : null;

        // Limits the line to the part between two parallel edges. Returns false if nothing is left.
        bool Cut(float start, float step, float least, float most)
        {
            if (MathF.Abs(step) < 0.01f) return start > least && start < most;
            var (one, other) = ((least - start) / step, (most - start) / step);
            (from, to) = (Math.Max(from, Math.Min(one, other)), Math.Min(to, Math.Max(one, other)));
            return from < to;
        }
    }
}
