namespace Corvamere.Engine;

/// <summary>
/// Cards in a line of which one is in the middle. Its children are the cards; the nearest one glides into the middle when the player lets go.
/// With enough cards it may go round and round.
/// </summary>
public class Carousel : Widget
{
    /// <summary>The size of a card next to the one in the middle, as a share.</summary>
    private const float SideScale = 0.85f;

    private const float MostSoftness = 60;

    private Scroller _scroller;

    public Carousel()
    {
        (Clips, CatchesPointer) = (true, true);
        Add(new Ticker());
    }

    /// <summary>Another card is in the middle; -1 when there is none.</summary>
    public event Action<int>? FocusChanged;

    public float Gap { get; set => Set(ref field, value); } = 20;

    /// <summary>Goes on from the last card to the first, if there are enough to fill the view.</summary>
    public bool Loops { get; set; }

    /// <summary>The number of the card in the middle, or -1.</summary>
    public int Focus { get; private set; } = -1;

    /// <summary>How many cards are shown; there may be hidden ones behind them.</summary>
    public int Count
    {
        get
        {
            var count = Children.Count;
            while (count > 0 && !Children[count - 1].Active) count--;
            return count;
        }
    }

    /// <summary>There are no ends. Before it has its place nobody knows.</summary>
    public bool IsRound => Loops && Area.Width > 0 && Count >= (int)(Area.Width / Step + 2);

    protected internal override bool TakesDrags => true;

    protected override Vector4 Softness => new(MostSoftness, 0, MostSoftness, 0);

    private float Step => Count > 0 ? ((Widget)Children[0]).Width + Gap : 1;

    /// <summary>Brings a card into the middle.</summary>
    public void ScrollTo(int card, bool glides = true)
    {
        if (Count == 0) return;
        var (place, round) = (card * Step, Count * Step);
        if (IsRound) place += MathF.Round((_scroller.Place - place) / round) * round;
        if (glides) _scroller.GlideTo(place);
        else _scroller.Jump(place);
        Follow();
    }

    /// <summary>Brings a card into the middle; false if it is there already.</summary>
    public bool Choose(SceneObject card)
    {
        var place = Children.ToList().IndexOf(card);
        if (place == Focus) return false;
        ScrollTo(place);
        return true;
    }

    public void Next() => Go(1);

    public void Previous() => Go(-1);

    protected internal override void OnPointerDown(Vector2 point) => _scroller.Grab(point.X);

    protected internal override void OnPointerMove(Vector2 point) => _scroller.Drag(point.X);

    protected internal override void OnPointerUp(Vector2 point, bool isOver)
    {
        _scroller.LetGo();
        _scroller.GlideTo(Limited(MathF.Round(_scroller.Destination / Step)) * Step);
    }

    /// <summary>A card for each notch.</summary>
    protected internal override void OnWheel(Vector2 lines)
    {
        var cards = Math.Max(1, (int)MathF.Abs(lines.Y + lines.X));
        Go(lines.Y + lines.X > 0 ? -cards : cards);
    }

    protected internal override void Tick()
    {
        if (!_scroller.Rests) _scroller.Tick(float.MaxValue);
        Follow();
    }

    protected override void ArrangeChildren()
    {
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is Widget card) card.Arrange(new Box((Area.Size - card.Size) / 2, card.Size));
        }

        Follow();
    }

    private void Go(int cards) => ScrollTo((int)Limited(MathF.Round(_scroller.Destination / Step) + cards));

    private float Limited(float card) => IsRound ? card : Math.Clamp(card, 0, Math.Max(0, Count - 1));

    /// <summary>Puts each card where the scroller says and finds the one in the middle. What the ends cut off fades.</summary>
    private void Follow()
    {
        var (nearest, distance) = (-1, float.MaxValue);
        var (count, step, isRound) = (Count, Step, IsRound);
        var round = count * step;
        for (var i = 0; i < count; i++)
        {
            var place = i * step - _scroller.Place;
            if (isRound) place -= MathF.Round(place / round) * round;
            var card = Children[i];
            var share = Math.Clamp(MathF.Abs(place) / step, 0, 1);
            card.Position = new Vector3(place, 0, 0);
            card.Scale = new Vector3(1 - (1 - SideScale) * share);
            if (card is Widget widget) widget.Alpha = Math.Clamp(0.5f + (Area.Width / 2 - MathF.Abs(place)) / (widget.Width * SideScale), 0, 1);
            if (MathF.Abs(place) < distance) (nearest, distance) = (i, MathF.Abs(place));
        }

        if (nearest == Focus) return;
        Focus = nearest;
        FocusChanged?.Invoke(nearest);
    }
}
