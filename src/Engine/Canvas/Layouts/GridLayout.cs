namespace Corvamere.Engine;

/// <summary>Places its children in rows of equal cells, from the upper left. A row has <see cref="Columns"/> cells, or as many as fit if that is 0.</summary>
public sealed class GridLayout : Widget
{
    public Vector2 Cell { get; set => Set(ref field, value); } = new(100);

    public Vector2 Gap { get; set => Set(ref field, value); }

    public Edges Padding { get; set => Set(ref field, value); }

    public int Columns { get; set => Set(ref field, value); }

    /// <summary>Position of a row that isn't full: 0 at the start, 0.5 in the middle, 1 at the end.</summary>
    public float Along { get; set => Set(ref field, value); }

    protected override Vector2 Measure(float width)
    {
        var count = CountShown();
        var columns = Columns > 0 ? Columns : Math.Min(count, ColumnsIn(width));
        if (columns == 0) return Padding.Sum;
        var rows = (count + columns - 1) / columns;
        return new Vector2(columns, rows) * (Cell + Gap) - Gap + Padding.Sum;
    }

    protected override void ArrangeChildren()
    {
        var columns = ColumnsIn(Area.Width);
        var place = 0;
        var count = CountShown();
        foreach (var child in Shown)
        {
            var row = place / columns;
            var column = place % columns;
            var spare = columns - Math.Min(columns, count - row * columns);
            var corner = new Vector2(Padding.Left, Padding.Top) + new Vector2(column + spare * Along, row) * (Cell + Gap);
            child.Arrange(new Box(corner, Cell));
            place++;
        }
    }

    private int ColumnsIn(float width)
    {
        if (Columns > 0) return Columns;
        const float rounding = 0.01f;
        return Math.Max(1, float.IsFinite(width) ? (int)((width - Padding.Sum.X + Gap.X + rounding) / (Cell.X + Gap.X)) : CountShown());
    }

    private int CountShown()
    {
        var count = 0;
        foreach (var _ in Shown) count++;
        return count;
    }
}
