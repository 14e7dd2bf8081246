namespace Quenvell.UI;

/// <summary>The line from a card to its thing, in pixels of the screen.</summary>
/// <param name="Start">Start on the edge of the card.</param>
/// <param name="End">End slightly inside the edge of the thing.</param>
/// <param name="IsOutside">Whether the card is far enough from its thing for a line.</param>
internal readonly record struct CardLine(Vector2 Start, Vector2 End, bool IsOutside)
{
    /// <summary>Least distance between the line and the corners of the card, in units of the canvas.</summary>
    private const float Corner = 36;

    /// <summary>Distance of the line's end from the middle of the thing, as a share of the thing's radius.</summary>
    private const float Rim = 0.85f;

    public static CardLine Between(in Box card, in Box thing, float scale)
    {
        var start = FindStart(card, thing.Centre, Corner * scale);
        var half = Vector2.Max(thing.Size / 2, Vector2.One);
        var outwards = (start - thing.Centre) / half;
        return new CardLine(start, thing.Centre + half * Rim * outwards.Direction(), outwards.Length() > 1);
    }

    public bool Crosses(in Box box)
    {
        if (!IsOutside || box is not { Width: > 0, Height: > 0 }) return false;
        var way = End - Start;
        var from = 0f;
        var to = 1f;
        return Cut(Start.X, way.X, box.X, box.Right) && Cut(Start.Y, way.Y, box.Y, box.Bottom);

        // Limits the line to the part between two parallel edges. Returns false if nothing is left.
        bool Cut(float start, float step, float least, float most)
        {
            if (MathF.Abs(step) < 0.01f) return start > least && start < most;
            var (one, other) = ((least - start) / step, (most - start) / step);
            (from, to) = (Math.Max(from, Math.Min(one, other)), Math.Min(to, Math.Max(one, other)));
            return from < to;
        }
    }

    /// <summary>Returns the start of the line, on the edge of the card that faces the thing.</summary>
    private static Vector2 FindStart(in Box card, Vector2 thing, float corner)
    {
        var inner = card.Inset(corner);
        var beside = Math.Max(card.X - thing.X, thing.X - card.Right);
        return beside >= Math.Max(card.Y - thing.Y, thing.Y - card.Bottom)
            ? new Vector2(thing.X < card.X ? card.X : card.Right, Math.Clamp(thing.Y, inner.Y, Math.Max(inner.Y, inner.Bottom)))
            : new Vector2(Math.Clamp(thing.X, inner.X, Math.Max(inner.X, inner.Right)), thing.Y < card.Y ? card.Y : card.Bottom);
    }
}
