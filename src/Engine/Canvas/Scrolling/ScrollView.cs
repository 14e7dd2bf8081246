namespace Corvamere.Engine;

/// <summary>
/// Shows a part of its first child, which may be of any length. Scrolls by the wheel, by dragging the content or the handle of the scroll bar, and by code.
/// </summary>
public class ScrollView : Widget
{
    private const float WheelStep = 90;
    private const float Glow = 20;
    private const float MostSoftness = 36;
    private const float BarWidth = 7;
    private const float BarMargin = 4;
    private const float ShortestHandle = 30;

    /// <summary>A press this close to the edge grabs the scroll bar.</summary>
    private const float BarReach = 14;

    private Scroller _scroller;

    /// <summary>The point of the handle that the player holds, or null if they don't drag it.</summary>
    private float? _grip;

    public ScrollView()
    {
        Clips = true;
        CatchesPointer = true;
        Add(new Ticker());
    }

    public bool IsHorizontal { get; set; }

    /// <summary>How far the content is scrolled, in pixels.</summary>
    public float Offscreen
    {
        get => _scroller.Place;
        set
        {
            _scroller.Jump(Math.Clamp(value, 0, End));
            Move();
        }
    }

    /// <summary>From 0 to 1. A vertical view is at its top at 1, and a horizontal one at its left at 0.</summary>
    public float NormalizedPosition
    {
        get
        {
            var part = End > 0 ? Offscreen / End : 0;
            return IsHorizontal ? part : 1 - part;
        }
        set => Offscreen = End * (IsHorizontal ? value : 1 - value);
    }

    protected internal override bool TakesDrags => true;

    protected internal override bool IsScrolledByPlayer => _grip is not null || _scroller.FollowsPlayer;

    /// <summary>Content isn't cut off at the sides along which it scrolls, so that its glow stays visible there.</summary>
    protected override Box Opening =>
        IsHorizontal ? Area with { Y = -Glow, Height = Area.Height + 2 * Glow } : Area with { X = -Glow, Width = Area.Width + 2 * Glow };

    /// <summary>The content fades at an end where there is more to see.</summary>
    protected override Vector4 Softness
    {
        get
        {
            var before = Math.Clamp(_scroller.Place, 0, MostSoftness);
            var after = Math.Clamp(End - _scroller.Place, 0, MostSoftness);
            return IsHorizontal ? new Vector4(before, 0, after, 0) : new Vector4(0, before, 0, after);
        }
    }

    private Widget? Content => Children.Count > 0 ? Children[0] as Widget : null;

    /// <summary>Less than a pixel doesn't count, since rounding can make a view slightly smaller than its content.</summary>
    private float End => Content is { } content && Along(content.Box.Size) - Along(Area.Size) is >= 1 and var rest ? rest : 0;

    private float Track => Along(Area.Size) - 2 * BarMargin;

    private float HandleLength => MathF.Max(ShortestHandle, Track * Along(Area.Size) / Along(Content!.Box.Size));

    private float HandleStart => BarMargin + (Track - HandleLength) * Math.Clamp(_scroller.Place / End, 0, 1);

    /// <summary>Scrolls a widget of the content into the middle, as far as possible.</summary>
    public void ScrollTo(Widget widget, bool glides = true)
    {
        var place = Math.Clamp(StartOf(widget) + (Along(widget.Box.Size) - Along(Area.Size)) / 2, 0, End);
        if (glides) _scroller.GlideTo(place);
        else Offscreen = place;
    }

    /// <summary>Scrolls a widget of the content into the middle, unless it is completely visible already.</summary>
    public void Reveal(Widget widget, bool glides = true)
    {
        var hidden = StartOf(widget) - _scroller.Destination;
        if (hidden < 0 || hidden + Along(widget.Box.Size) > Along(Area.Size)) ScrollTo(widget, glides);
    }

    /// <summary>Scrolls as little as needed to show the widget. If there isn't enough room, its start is shown.</summary>
    public void RevealFromStart(Widget widget)
    {
        var start = StartOf(widget);
        var hidden = start + Along(widget.Box.Size) - Along(Area.Size) - _scroller.Destination;
        if (hidden > 0) _scroller.GlideTo(Math.Clamp(Math.Min(start, _scroller.Destination + hidden), 0, End));
    }

    protected internal override void OnPointerDown(Vector2 point)
    {
        if (End > 0 && Across(Area.Size) - Across(point) <= BarReach) GrabHandle(Along(point));
        else _scroller.Grab(Along(point));
    }

    protected internal override void OnPointerMove(Vector2 point)
    {
        if (_grip is { } grip) PullHandle(Along(point) - grip);
        else _scroller.Drag(Along(point));
    }

    protected internal override void OnPointerUp(Vector2 point, bool isOver)
    {
        _grip = null;
        _scroller.LetGo();
    }

    protected internal override void OnWheel(Vector2 lines) =>
        _scroller.GlideTo(Math.Clamp(_scroller.Destination - (lines.Y + lines.X) * WheelStep, 0, End), isTurned: true);

    protected internal override void Tick()
    {
        if (_scroller.Rests && _scroller.Place <= End) return;
        _scroller.Tick(End);
        Move();
    }

    protected override void ArrangeChildren()
    {
        if (Content is not { } content) return;
        var own = content.OwnSize(IsHorizontal ? float.PositiveInfinity : Area.Width);
        content.Arrange(IsHorizontal ? new Box(0, 0, own.X, Area.Height) : new Box(0, 0, Area.Width, own.Y));
    }

    protected override void DrawOver(Painter paint)
    {
        if (End <= 0) return;
        paint.Fill(Bar(BarMargin, Track), BarWidth / 2, Palette.Ink.WithAlpha(0.5f));
        paint.Fill(Bar(HandleStart, HandleLength), BarWidth / 2, Palette.Edge.WithAlpha(IsHovered || _grip is not null || !_scroller.Rests ? 1 : 0.75f));

        Box Bar(float from, float length) => IsHorizontal
            ? new Box(from, Area.Height - BarWidth - 1, length, BarWidth)
            : new Box(Area.Width - BarWidth - 1, from, BarWidth, length);
    }

    private float StartOf(Widget widget)
    {
        RebuildNow();
        var start = 0f;
        for (var at = widget; at is not null && at != Content; at = at.Parent as Widget) start += Along(at.Box.Position);
        return start;
    }

    /// <summary>If the press is beside the handle, the handle jumps to the pointer.</summary>
    private void GrabHandle(float at)
    {
        var grip = at - HandleStart;
        _grip = grip >= 0 && grip <= HandleLength ? grip : HandleLength / 2;
        PullHandle(at - _grip.Value);
    }

    private void PullHandle(float start)
    {
        if (Track > HandleLength) Offscreen = End * (start - BarMargin) / (Track - HandleLength);
    }

    private float Along(Vector2 v) => IsHorizontal ? v.X : v.Y;

    private float Across(Vector2 v) => IsHorizontal ? v.Y : v.X;

    private void Move()
    {
        if (Content is { } content) content.Position = IsHorizontal ? new Vector3(-_scroller.Place, 0, 0) : new Vector3(0, -_scroller.Place, 0);
    }
}
