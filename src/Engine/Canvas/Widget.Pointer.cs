namespace Corvamere.Engine;

/// <summary>How the widget meets the pointer. Points are in its own units, from its upper left corner.</summary>
public partial class Widget
{
    /// <summary>The pointer is over it and nothing else would get the press.</summary>
    public bool IsHovered { get; protected internal set; }

    /// <summary>It and all above it can be used.</summary>
    public bool IsInteractable
    {
        get
        {
            for (SceneObject? at = this; at is not null; at = at.Parent)
            {
                if (at is Widget { Interactable: false }) return false;
            }

            return true;
        }
    }

    /// <summary>Gets the presses on it and on what it holds.</summary>
    protected internal virtual bool TakesPresses => false;

    /// <summary>Takes a press over from a button in it once the pointer moves, and gets the wheel.</summary>
    protected internal virtual bool TakesDrags => false;

    /// <summary>Its rectangle in pixels of the screen, for what is to fly there or point at it.</summary>
    public Box ScreenBox
    {
        get
        {
            if (Canvas is not { } canvas) return default;
            var (from, to) = (canvas.ToScreen(ToCanvas(Vector2.Zero)), canvas.ToScreen(ToCanvas(Area.Size)));
            return new Box(Vector2.Min(from, to), Vector2.Abs(to - from));
        }
    }

    private Vector2 Corner => Box.Position + new Vector2(Position.X, Position.Y) + Box.Size * (1 - Scale.X) / 2;

    protected internal virtual void OnPointerDown(Vector2 point) { }

    protected internal virtual void OnPointerMove(Vector2 point) { }

    /// <summary>The press is over; it counts if the pointer is still on the widget.</summary>
    protected internal virtual void OnPointerUp(Vector2 point, bool isOver) { }

    protected internal virtual void OnWheel(Vector2 lines) { }

    protected virtual bool Contains(Vector2 point) => Area.Contains(point);

    /// <summary>Adds what lies under the point, the topmost first.</summary>
    internal void Find(Vector2 point, List<Widget> hits)
    {
        if (!Active || Alpha <= 0) return;
        FindIn(FromParent(point), hits);
    }

    internal void FindIn(Vector2 point, List<Widget> hits)
    {
        if (!Clips || Area.Contains(point))
        {
            for (var i = Children.Count - 1; i >= 0; i--) (Children[i] as Widget)?.Find(point, hits);
        }

        if (CatchesPointer && Contains(point)) hits.Add(this);
    }

    /// <summary>A point of the canvas in the widget's own units.</summary>
    internal Vector2 FromCanvas(Vector2 point) =>
        this is Canvas ? point : FromParent(Parent is Widget parent ? parent.FromCanvas(point) : point);

    private Vector2 ToCanvas(Vector2 point)
    {
        for (var at = this; at is not null and not Engine.Canvas; at = at.Parent as Widget) point = at.Corner + point * at.Scale.X;
        return point;
    }

    private Vector2 FromParent(Vector2 point) => (point - Corner) / Scale.X;
}
