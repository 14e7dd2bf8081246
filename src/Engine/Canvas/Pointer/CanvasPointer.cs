namespace Corvamere.Engine;

/// <summary>
/// Gives what the player does to the interface first. A press anywhere goes to the topmost thing that can be pressed there,
/// and nothing passes through: the game asks <see cref="IsOverInterface"/> before it takes a press for its world.
/// </summary>
public sealed class CanvasPointer(Canvases canvases, IHost? host = null) : ITickStep, IInputClaim
{
    /// <summary>So far in pixels the pointer may slip before a press becomes a drag.</summary>
    private const float Slip = 10;

    private readonly List<Widget> _hits = [];
    private Widget? _pressed;
    private Widget? _hovered;
    private Vector2 _downAt;
    private bool _isDown;
    private bool _hasPress;
    private bool _tookPress;
    private bool _tookKey;
    private bool _isControlDown;

    public TickStage Stage => TickStage.Input;

    /// <summary>Off, nothing of the interface can be used, and every press counts as one on it.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            if (value) return;
            (_isDown, Focus) = (false, null);
            if (_pressed is not null) Drop();
        }
    } = true;

    public Vector2 Position { get; private set; }

    /// <summary>The pointer, or the press that it holds, belongs to the interface.</summary>
    public bool IsOverInterface => !Enabled || (_isDown ? _hasPress : Hits.Count > 0);

    /// <summary>The field that gets what is typed.</summary>
    public TextField? Focus
    {
        get => field is { IsFocused: true } ? field : null;
        set
        {
            field?.IsFocused = false;
            field = value;
            value?.IsFocused = true;
        }
    }

    /// <summary>Somebody types, or has just ended it with a key of this tick.</summary>
    public bool TakesKeys => !Enabled || Focus is not null || _tookKey;

    /// <summary>Everything of the interface under the pointer, the topmost first; see <see cref="SceneObject.Layer"/>.</summary>
    public IReadOnlyList<Widget> Hits => HitsAt(Position);

    /// <summary>The same at another point of the screen. The list is good until the next question.</summary>
    public IReadOnlyList<Widget> HitsAt(Vector2 point)
    {
        _hits.Clear();
        for (var i = canvases.Shown.Count - 1; i >= 0; i--)
        {
            var canvas = canvases.Shown[i];
            if (canvases.IsVisible(canvas) && canvas.FromScreen(point) is { } own) canvas.FindIn(own, _hits);
        }

        return _hits;
    }

    /// <summary>Also true for a press of this tick that has closed what it was on.</summary>
    public bool TakesPointer(Vector2 position) => !Enabled || (_tookPress && position == _downAt) || HitsAt(position).Count > 0;

    public void Run()
    {
        _tookPress = _tookKey = false;
        if (host is not null) Handle(host.Events);
    }

    public void Handle(ReadOnlySpan<InputEvent> events)
    {
        foreach (ref readonly var input in events)
        {
            if (input.Kind is InputEventKind.PointerMove or InputEventKind.PointerDown or InputEventKind.PointerUp) Move(input.Position);
            if (input.Key is Key.Control or Key.Command) _isControlDown = input.Kind == InputEventKind.KeyDown;
            if (!Enabled) continue;
            switch (input.Kind)
            {
                case InputEventKind.PointerDown when input.Key == Key.MouseLeft: Press(); break;
                case InputEventKind.PointerUp when input.Key == Key.MouseLeft: Release(); break;
                case InputEventKind.Text: Focus?.Type(input.Character.ToString()); break;
                case InputEventKind.KeyDown when Focus is { } field: Type(field, input.Key); break;
                case InputEventKind.Wheel: Nearest(Hits, static w => w.TakesDrags)?.OnWheel(input.Amount); break;
            }
        }

        if (_pressed is not (null or { IsInteractable: true, ActiveInTree: true })) Drop();
        Hover(Enabled && !_isDown ? Nearest(Hits, static w => w.TakesPresses) : _pressed);
    }

    private static Widget? Nearest(IReadOnlyList<Widget> hits, Func<Widget, bool> takes) => hits.Count == 0 ? null : Nearest(hits[0], takes);

    private static Widget? Nearest(SceneObject? from, Func<Widget, bool> takes)
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            if (at is Widget widget && takes(widget)) return widget;
        }

        return null;
    }

    private void Type(TextField field, Key key)
    {
        _tookKey = true;
        if (key is Key.V && _isControlDown) field.Type(host?.Clipboard ?? "");
        else if (key is Key.C && _isControlDown && host is not null) host.Clipboard = field.Text;
        else if (key is Key.Escape) Focus = null;
        else field.Press(key);
    }

    private void Press()
    {
        _isDown = true;
        _downAt = Position;
        _hasPress = Hits.Count > 0;
        _tookPress |= _hasPress;
        _pressed = Nearest(_hits, static w => w.TakesPresses || w.TakesDrags);
        if (_pressed is { IsInteractable: false }) _pressed = null;
        Focus = _pressed as TextField;
        _pressed?.OnPointerDown(Local(_pressed));
    }

    private void Move(Vector2 position)
    {
        Position = position;
        if (_pressed is null) return;
        if (_pressed is Button && Vector2.Distance(position, _downAt) > Slip && Nearest(_pressed, static w => w.TakesDrags) is { } taker)
        {
            _pressed.OnPointerUp(Local(_pressed), false);
            _pressed = taker;
            taker.OnPointerDown(Local(taker));
        }

        _pressed.OnPointerMove(Local(_pressed));
    }

    private void Release()
    {
        _isDown = false;
        if (_pressed is not { } released) return;
        _pressed = null;
        released.OnPointerUp(Local(released), released.ActiveInTree && Hits.Count > 0 && Nearest(_hits[0], w => w == released) is not null);
    }

    /// <summary>Ends a press that no longer counts.</summary>
    private void Drop()
    {
        _pressed!.OnPointerUp(Local(_pressed), false);
        _pressed = null;
    }

    private void Hover(Widget? widget)
    {
        if (_hovered == widget) return;
        _hovered?.IsHovered = false;
        _hovered = widget;
        widget?.IsHovered = true;
    }

    private Vector2 Local(Widget widget) =>
        widget.Canvas is { } canvas && canvas.FromScreen(Position) is { } point ? widget.FromCanvas(point) : new Vector2(-1);
}
