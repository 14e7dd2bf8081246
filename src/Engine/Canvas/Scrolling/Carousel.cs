namespace Corvamere.Engine;

/// <summary>
/// Shows its children as cards in a line, with one of them in the middle. When the player lets go, the nearest card glides into the middle. With enough cards,
/// the line can be a circle.
/// </summary>
public class Carousel : Widget
{
    /// <summary>Size of the cards beside the middle one, relative to that one.</summary>
    private const float SideScale = 0.85f;

    private const float MostSoftness = 60;

    private Scroller _scroller;

    public Carousel()
    {
        Clips = true;
        CatchesPointer = true;
        Add(new Ticker());
    }

    /// <summary>Raised when another card is in the middle, with its index, or -1 if there is none.</summary>
    public event Action<int>? FocusChanged;

    public float Gap { get; set => Set(ref field, value); } = 20;

    /// <summary>Whether the first card follows the last one, if there are enough cards to fill the view.</summary>
    public bool Loops { get; set; }

    /// <summary>Index of the card in the middle, or -1.</summary>
    public int Focus { get; private set; } = -1;

    /// <summary>Number of cards that are shown. Further children may be hidden.</summary>
    public int Count
    {
        get
        {
            var count = Children.Count;
            while (count > 0 && !Children[count - 1].Active) count--;
            return count;
        }
    }

    /// <summary>Whether the cards form a circle now. Always false before the first layout.</summary>
    public bool IsRound => Loops && Area.Width > 0 && Count >= (int)(Area.Width / Step + 2);

    protected internal override bool TakesDrags => true;

    protected internal override bool IsScrolledByPlayer => _scroller.FollowsPlayer;

    protected override Vector4 Softness => new(MostSoftness, 0, MostSoftness, 0);

    private float Step => Count > 0 ? ((Widget)Children[0]).Width + Gap : 1;

    public void ScrollTo(int card, bool glides = true)
    {
        if (Count == 0) return;
        if (glides) _scroller.GlideTo(PlaceOf(card));
        else _scroller.Jump(PlaceOf(card));
        Follow();
    }

    /// <summary>Brings a card into the middle. Returns false if the card is there already.</summary>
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

    /// <summary>Each notch of the wheel moves one card on.</summary>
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

    private void Go(int cards) => _scroller.GlideTo(PlaceOf((int)Limited(MathF.Round(_scroller.Destination / Step) + cards)), isTurned: true);

    /// <summary>In a circle, the nearest of the card's places counts.</summary>
    private float PlaceOf(int card)
    {
        var (place, round) = (card * Step, Count * Step);
        return IsRound ? place + MathF.Round((_scroller.Place - place) / round) * round : place;
    }

    private float Limited(float card) => IsRound ? card : Math.Clamp(card, 0, Math.Max(0, Count - 1));

    /// <summary>Moves each card to its place and finds the one in the middle. Cards at the edges fade.</summary>
    private void Follow()
    {
        var nearest = -1;
        var distance = float.MaxValue;
        var (count, step, isRound) = (Count, Step, IsRound);
        var round = count * step;
        for (var i = 0; i < count; i++)
        {
            var place = i * step - _scroller.Place;
            if (isRound) place -= MathF.Round(place / round) * round;
            var card = Children[i];
            var share = Math.Clamp(MathF.Abs(place) / step, 0, 1);
            // A card that comes from the other end, or is shown for the first time, must not fly through the picture.
            if (MathF.Abs(place - card.Position.X) > step) card.Jump(new Vector3(place, 0, 0));
            else card.Position = new Vector3(place, 0, 0);
            card.Scale = new Vector3(1 - (1 - SideScale) * share);
            if (card is Widget widget) widget.Alpha = Math.Clamp(0.5f + (Area.Width / 2 - MathF.Abs(place)) / (widget.Width * SideScale), 0, 1);
            if (MathF.Abs(place) < distance) (nearest, distance) = (i, MathF.Abs(place));
        }

        if (nearest == Focus) return;
        Focus = nearest;
        FocusChanged?.Invoke(nearest);
    }
}
