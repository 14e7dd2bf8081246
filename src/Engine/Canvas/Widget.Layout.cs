namespace Corvamere.Engine;

/// <summary>The layout of the widget. Only changed widgets are laid out again, at the end of the tick.</summary>
public partial class Widget
{
    private bool _dirty = true;
    private (float Width, Vector2 Size)? _measured;

    /// <summary>The part of the parent to which the widget is attached.</summary>
    public Anchor Anchor { get; set => Set(ref field, value); } = Anchor.TopLeft;

    /// <summary>The point of the widget that lies on the anchor, from (0, 0) to (1, 1). By default the corner or edge that the anchor names.</summary>
    public Vector2? Pivot { get; set => Set(ref field, value); }

    public Vector2 Offset { get; set => Set(ref field, value); }

    /// <summary>The size in directions in which the widget doesn't stretch with its parent.</summary>
    public Vector2 Size { get; set => Set(ref field, value); }

    public float Width { get => Size.X; set => Size = Size with { X = value }; }

    public float Height { get => Size.Y; set => Size = Size with { Y = value }; }

    /// <summary>
    /// Distance from the parent's sides, in directions in which the widget stretches. In a row, column or grid: free space around the widget.
    /// </summary>
    public Edges Margin { get; set => Set(ref field, value); }

    /// <summary>Directions in which the widget is as large as its content.</summary>
    public Fit Fit { get; set => Set(ref field, value); }

    /// <summary>Greatest width. In a widget that takes the width of its content, longer texts break into lines; a widget that stretches is centred.</summary>
    public float MostWidth { get; set => Set(ref field, value); } = float.PositiveInfinity;

    /// <summary>Share of the remaining space that the widget gets in a row or column.</summary>
    public float Grow { get; set => Set(ref field, value); }

    /// <summary>The current place of the widget, measured from the parent's upper left corner.</summary>
    public Box Box { get; private set; }

    /// <summary>The widget's own rectangle, from (0, 0) to its size.</summary>
    public Box Area => new(Vector2.Zero, Box.Size);

    /// <summary>The active children. Only they take space in the layout.</summary>
    protected ShownWidgets Shown => new(Children);

    /// <summary>Lays out whatever changed on the canvas at once, for code that reads rectangles in the same tick.</summary>
    public void RebuildNow() => Canvas?.Layout();

    /// <summary>Returns the size that the widget needs at this width. By default all its children have room.</summary>
    protected virtual Vector2 Measure(float width)
    {
        var size = Vector2.Zero;
        foreach (var child in Shown)
        {
            var stretch = child.Anchor.To - child.Anchor.From;
            var own = child.OwnSize(width - child.Margin.Sum.X);
            var liked = stretch == Vector2.Zero ? own : child.Measure(width - child.Margin.Sum.X);
            var outer = liked + child.Margin.Sum;
            size = Vector2.Max(size, new Vector2(stretch.X > 0 ? outer.X : own.X, stretch.Y > 0 ? outer.Y : own.Y) + Vector2.Abs(child.Offset));
        }

        return size;
    }

    /// <summary>Places the children, measured from the widget's upper left corner.</summary>
    protected virtual void ArrangeChildren()
    {
        foreach (var child in Shown) child.Arrange(child.PlaceIn(Area));
    }

    /// <summary>Returns the size of the widget in directions in which nothing stretches it.</summary>
    protected internal Vector2 OwnSize(float width)
    {
        if (Fit == Fit.None) return Size;
        width = MathF.Min(MostWidth, Fit == Fit.Height && Size.X > 0 ? Size.X : width);
        if (_measured?.Width != width) _measured = (width, Measure(width));
        var measured = _measured!.Value.Size;
        return new Vector2(Fit is Fit.Width or Fit.Both ? measured.X : Size.X, Fit is Fit.Height or Fit.Both ? measured.Y : Size.Y);
    }

    protected internal void Arrange(in Box box)
    {
        var isResized = box.Size != Box.Size;
        Box = box;
        if (!isResized && !_dirty) return;
        _dirty = false;
        ArrangeChildren();
    }

    protected internal override void ActiveChanged()
    {
        if (Entrance != Entrance.None && ActiveInTree) Enter();
        else if (Entrance != Entrance.None) Leave();
        _dirty = true;
        base.ActiveChanged();
    }

    protected override void Changed()
    {
        _measured = null;
        _dirty = true;
        base.Changed();
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Changed();
    }

    private Box PlaceIn(in Box parent)
    {
        var from = parent.Position + Anchor.From * parent.Size;
        var to = parent.Position + Anchor.To * parent.Size;
        var (stretchesX, stretchesY) = (Anchor.From.X != Anchor.To.X, Anchor.From.Y != Anchor.To.Y);
        var inner = to - from - Margin.Sum;
        var own = OwnSize(stretchesX ? inner.X : float.PositiveInfinity);
        var pivot = Pivot ?? (Anchor.From + Anchor.To) / 2;
        var corner = from + Offset - pivot * own;
        var width = MathF.Min(inner.X, MostWidth);
        return new Box(
            stretchesX ? from.X + Margin.Left + Offset.X + (inner.X - width) / 2 : corner.X,
            stretchesY ? from.Y + Margin.Top + Offset.Y : corner.Y,
            stretchesX ? width : own.X,
            stretchesY ? inner.Y : own.Y);
    }
}
