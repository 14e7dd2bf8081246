namespace Corvamere.Engine;

/// <summary>
/// Lets the player use the interface without a mouse. The pointer jumps to the button that the keys choose, so everything there reacts as to a mouse.
/// </summary>
public sealed class KeyPointer(Canvases canvases, CanvasPointer pointer, IHost? host = null) : ITickStep
{
    /// <summary>Where the pointer waits for the mouse after the player has used the keys. Nothing is under it there.</summary>
    private static readonly Vector2 Outside = new(-1);

    private readonly ButtonSearch _buttons = new(canvases, pointer);
    private Vector2 _place;
    private Vector2 _mouse;
    private Key _pressing;
    private Key _released; // In this tick.
    private Key _leading; // The last key that chose a button by its direction.
    private bool _isShiftDown;

    public TickStage Stage => TickStage.Input;

    /// <summary>Whether the keys choose buttons at all. Tab always does then.</summary>
    public bool IsOn { get; set; }

    /// <summary>Whether the arrow keys and WASD choose buttons, too.</summary>
    public bool TakesArrows { get; set; }

    /// <summary>Whether the cross of the gamepad chooses buttons even while the arrow keys don't.</summary>
    public bool TakesCross { get; set; } = true;

    /// <summary>Only buttons on this widget can be chosen, such as those of an open menu. With null all can.</summary>
    public Widget? Within { get => _buttons.Within; set => _buttons.Within = value; }

    /// <summary>Buttons on this widget can be chosen as well, such as those of the column beside an open menu.</summary>
    public Widget? Beside { get => _buttons.Beside; set => _buttons.Beside = value; }

    /// <summary>The button from which the keys go on to the next one while the player has chosen none.</summary>
    public Widget? Start { get; set; }

    /// <summary>The chosen button, or null while the player uses the mouse.</summary>
    public Widget? Chosen
    {
        get;
        private set
        {
            field?.IsChosen = false;
            field = value;
            value?.IsChosen = true;
        }
    }

    public static bool IsConfirming(Key key) => key is Key.Enter or Key.Space or Key.PadSouth;

    public static bool IsLeaving(Key key) => key is Key.Escape or Key.PadEast;

    /// <summary>Returns the direction on the screen in which the key leads to another button, or null.</summary>
    public static Vector2? DirectionOf(Key key) => key switch
    {
        Key.Left or Key.A or Key.PadLeft => -Vector2.UnitX,
        Key.Right or Key.D or Key.PadRight => Vector2.UnitX,
        Key.Up or Key.W or Key.PadUp => -Vector2.UnitY,
        Key.Down or Key.S or Key.PadDown => Vector2.UnitY,
        _ => null,
    };

    /// <summary>Returns whether the player sees the widget, which may lie in a list that is scrolled.</summary>
    public static bool IsInSight(Widget widget) => ButtonSearch.ListOf(widget)?.ScreenBox.Contains(widget.ScreenBox.Centre) ?? true;

    /// <summary>Returns whether no part of the widget is cut off by the edge of its list.</summary>
    public static bool IsWhole(Widget widget) => ButtonSearch.ListOf(widget)?.ScreenBox.Contains(widget.ScreenBox) ?? true;

    public void Run() => Handle(host is null ? [] : host.Events);

    public void Handle(ReadOnlySpan<InputEvent> events)
    {
        Follow();
        var areKeysFree = !pointer.TakesKeys; // On a slow machine, several keys can come at once.
        _released = Key.None;
        foreach (ref readonly var input in events)
        {
            if (input.Key == Key.Shift) _isShiftDown = input.Kind == InputEventKind.KeyDown;
            if (input.Kind == InputEventKind.KeyUp) _released = input.Key;
            else if (input.Kind == InputEventKind.KeyDown && input.Key == _released) _released = Key.None;
            if (input.Kind == InputEventKind.KeyUp && input.Key == _pressing) Release();
            else if (input.Kind == InputEventKind.KeyDown && IsOn && areKeysFree && TryTake(input)) pointer.TookKey = true;
        }
    }

    /// <summary>Keeps the pointer on the chosen button while that moves, and gives it back when the player moves the mouse or the button is covered.</summary>
    private void Follow()
    {
        if (Chosen is not { } chosen) return;
        if (pointer.Position == _place && IsOn && pointer.Enabled && _buttons.FindPlace(chosen) is { } place) PointAt(place);
        else Leave();
    }

    private bool TryTake(in InputEvent input)
    {
        if (IsConfirming(input.Key)) return !input.Again && TryPress(input.Key);
        if (input.Key == Key.Tab) return TryChoose(_buttons.FindNext(Chosen ?? Start, _isShiftDown ? -1 : 1));
        if (DirectionOf(input.Key) is not { } direction) return false;
        if (!input.Again) _leading = TakesArrows || (TakesCross && input.Key >= Key.PadSouth) ? input.Key : Key.None;
        if (input.Key != _leading) return false; // A window can open while the player still steers with the key.
        if (Chosen is Slider slider && direction.Y == 0) slider.OnWheel(new Vector2(0, direction.X));
        else TryChoose(Chosen is null ? _buttons.FindTowards(Start, direction) ?? Start : _buttons.FindTowards(Chosen, direction));
        return true;
    }

    /// <summary>Chooses a button, if the player can press it. The next Enter presses it.</summary>
    public bool TryChoose(Widget? button)
    {
        if (button is null || _buttons.FindPlace(button) is not { } place) return false;
        _mouse = Outside;
        Chosen = button;
        ButtonSearch.ListOf(button)?.Reveal(button);
        PointAt(place);
        return true;
    }

    /// <summary>Chooses a good button to begin with, unless the player is using the keys for something else.</summary>
    public void ChooseFirst()
    {
        if (IsOn && !pointer.TakesKeys) TryChoose(_buttons.FindTowards(null, Vector2.Zero));
    }

    /// <summary>Forgets the chosen button, and moves the pointer away from it.</summary>
    public void Leave()
    {
        if (Chosen is null) return;
        Chosen = null;
        if (_pressing == Key.None && pointer.Position == _place) PointAt(_mouse);
    }

    private void PointAt(Vector2 place)
    {
        _place = place;
        if (pointer.Position != place) Send(InputEventKind.PointerMove);
    }

    private bool TryPress(Key key)
    {
        if (Chosen is null) return false;
        if (Chosen is not Slider) TryPress(Chosen, key); // A press on a slider would move the knob to the pointer.
        return true;
    }

    /// <summary>Presses a button until the player releases the key. Returns false if they can't press it.</summary>
    public bool TryPress(Widget button, Key key)
    {
        if (_buttons.FindPlace(button) is not { } place) return false;
        if (_pressing != Key.None) Release();
        if (Chosen is null) _mouse = pointer.Position;
        (_place, _pressing) = (place, key);
        Send(InputEventKind.PointerDown);
        var isShort = key == _released; // On a slow machine, a press can begin and end in the same tick.
        if (isShort || button.GivesHeldPress) Release(); // A long press must not reach the world behind it.
        return true;
    }

    /// <summary>Unless the player has chosen the button, the pointer goes back to the mouse.</summary>
    private void Release()
    {
        _pressing = Key.None;
        if (pointer.Position != _place) _mouse = pointer.Position;
        Send(InputEventKind.PointerUp);
        if (Chosen is not null) return;
        _place = _mouse;
        Send(InputEventKind.PointerMove);
    }

    private void Send(InputEventKind kind) => pointer.Handle([new InputEvent(kind, Key.MouseLeft, _place)]);
}
