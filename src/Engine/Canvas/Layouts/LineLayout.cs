namespace Corvamere.Engine;

/// <summary>Places its children one after another. Each child has its own size or a share of the remaining space. Empty children take no gap either.</summary>
public abstract class LineLayout(bool isColumn) : Widget
{
    public float Gap { get; set => Set(ref field, value); }

    public Edges Padding { get; set => Set(ref field, value); }

    /// <summary>Position of the children if there is space left: 0 at the start, 0.5 in the middle, 1 at the end.</summary>
    public float Along { get; set => Set(ref field, value); }

    /// <summary>
    /// Position of the children across the line, from 0 to 1. A child that stretches fills the line, and a child's own pivot takes precedence.
    /// </summary>
    public float Across { get; set => Set(ref field, value); }

    protected override Vector2 Measure(float width)
    {
        var (length, breadth, count) = (0f, 0f, 0);
        foreach (var child in Shown)
        {
            var size = OuterSize(child, width - Padding.Sum.X);
            length += Main(size);
            breadth = MathF.Max(breadth, Main(Flip(size)));
            if (GapAfter(child, size) > 0) count++;
        }

        return Oriented(length + MathF.Max(0, count - 1) * Gap, breadth) + Padding.Sum;
    }

    protected override void ArrangeChildren()
    {
        var inner = new Box(Padding.Left, Padding.Top, Area.Width - Padding.Sum.X, Area.Height - Padding.Sum.Y);
        var left = Main(inner.Size) + Gap;
        var shares = 0f;
        foreach (var child in Shown)
        {
            var size = OuterSize(child, inner.Width);
            left -= GapAfter(child, size) + Main(child.Grow > 0 ? child.Margin.Sum : size);
            shares += child.Grow;
        }

        var at = shares > 0 ? 0 : left * Along;
        foreach (var child in Shown)
        {
            var size = child.OwnSize(inner.Width - child.Margin.Sum.X);
            var length = child.Grow > 0 ? MathF.Max(0, left * child.Grow / shares) : Main(size);
            var room = Main(Flip(inner.Size)) - Main(Flip(child.Margin.Sum));
            var stretches = Main(Flip(child.Anchor.To - child.Anchor.From)) > 0;
            var breadth = stretches ? room : Main(Flip(size));
            var side = child.Pivot is { } pivot ? Main(Flip(pivot)) : Across;
            var corner = inner.Position + new Vector2(child.Margin.Left, child.Margin.Top) + child.Offset + Oriented(at, (room - breadth) * side);
            child.Arrange(new Box(corner, Oriented(length, breadth)));
            at += length + Main(child.Margin.Sum) + GapAfter(child, size + child.Margin.Sum);
        }
    }

    private float GapAfter(Widget child, Vector2 size) => child.Grow > 0 || Main(size) > 0 ? Gap : 0;

    private static Vector2 OuterSize(Widget child, float width) => child.OwnSize(width - child.Margin.Sum.X) + child.Margin.Sum;

    private static Vector2 Flip(Vector2 v) => new(v.Y, v.X);

    private float Main(Vector2 v) => isColumn ? v.Y : v.X;

    private Vector2 Oriented(float along, float across) => isColumn ? new Vector2(across, along) : new Vector2(along, across);
}
