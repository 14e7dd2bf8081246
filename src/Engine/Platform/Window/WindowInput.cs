using System.Diagnostics;
using System.Text;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Turns the devices' input since the last frame into events.</summary>
internal sealed class WindowInput
{
    private const float StickRest = 0.15f;

    /// <summary>The window library knows no more.</summary>
    private const int MostGamepads = 4;

    private readonly ButtonHistory _left = new();
    private readonly WheelHistory _wheel = new();
    private readonly SystemMouse _mouse;
    private readonly List<ButtonChange> _presses = [];
    private readonly HashSet<Key> _held = [];
    private readonly HashSet<Key> _tapped = [];
    private Vector2 _pointer;
    private Vector2 _stick;
    private bool _hasKeyboard;
    private bool _isLeftDown;
    private long _look;

    public WindowInput() => _mouse = new SystemMouse(_left, _wheel);

    public InputQueue Queue { get; } = new();

    public void Start() => _mouse.Start();

    /// <summary>Called when the window library has just read the devices.</summary>
    public void NoteLook() => _look = Stopwatch.GetTimestamp();

    /// <summary>Collects the input since the last frame. Returns whether F11 was pressed.</summary>
    public bool Collect()
    {
        var hadKeyboard = _hasKeyboard;
        _hasKeyboard = Raylib.IsWindowFocused();
        if (hadKeyboard && !_hasKeyboard) LetGo();
        var scale = Raylib.GetRenderWidth() / (float)Math.Max(1, Raylib.GetScreenWidth());
        var pointer = Raylib.GetMousePosition() * scale;
        CollectPresses(pointer, scale);
        CollectWheel(pointer);
        CollectText(pointer); // Before the keys, so that the last letter arrives before an Enter that was pressed soon after.
        var isFullScreenWanted = CollectKeys(pointer);
        CollectStick();
        return isFullScreenWanted;
    }

    public void Add(in InputEvent input)
    {
        Queue.Add(input);
        if (input.Kind is InputEventKind.KeyDown or InputEventKind.PointerDown) _held.Add(input.Key);
        else if (input.Kind is InputEventKind.KeyUp or InputEventKind.PointerUp) _held.Remove(input.Key);
    }

    /// <summary>
    /// Releases everything that is held. Needed when the window is minimised or loses the keyboard, since the real release isn't reported then.
    /// </summary>
    public void LetGo()
    {
        foreach (var key in _held.ToArray()) Add(new InputEvent(key == Key.MouseLeft ? InputEventKind.PointerUp : InputEventKind.KeyUp, key, _pointer));
    }

    /// <summary>A click or a drag during a frame counts at the place where it began, not at the pointer's place at the end of the frame.</summary>
    private void CollectPresses(Vector2 pointer, float scale)
    {
        if (!_hasKeyboard || !Raylib.IsCursorOnScreen()) _left.Forget();
        var isDown = Raylib.IsMouseButtonDown(MouseButton.Left);
        _left.Take(_isLeftDown, isDown, _look, _presses);
        _isLeftDown = isDown;
        foreach (var (isPress, place) in _presses)
        {
            Point(place is { } known ? SystemMouse.InWindow(known) * scale : pointer);
            Add(new InputEvent(isPress ? InputEventKind.PointerDown : InputEventKind.PointerUp, Key.MouseLeft, _pointer));
        }

        Point(pointer);
    }

    private void Point(Vector2 place)
    {
        if (place != _pointer) Add(new InputEvent(InputEventKind.PointerMove, Position: _pointer = place));
    }

    private void CollectWheel(Vector2 pointer)
    {
        var wheel = Raylib.GetMouseWheelMoveV();
        wheel.Y = _wheel.Take(wheel.Y, _look);
        if (wheel != Vector2.Zero) Add(new InputEvent(InputEventKind.Wheel, Position: pointer, Amount: wheel));
    }

    private void CollectText(Vector2 pointer)
    {
        for (var character = Raylib.GetCharPressed(); character != 0; character = Raylib.GetCharPressed())
        {
            if (Rune.IsValid(character)) Add(new InputEvent(InputEventKind.Text, Position: pointer, Character: new Rune(character)));
        }
    }

    /// <summary>Returns whether F11 was pressed.</summary>
    private bool CollectKeys(Vector2 pointer)
    {
        var isFullScreenWanted = false;
        for (var code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            var key = WindowKeys.KeyOf(code);
            if (key == Key.None) continue;
            isFullScreenWanted |= key == Key.F11;
            if (_tapped.Remove(key)) Add(new InputEvent(InputEventKind.KeyUp, key, pointer));
            Add(new InputEvent(InputEventKind.KeyDown, key, pointer));

            // The release isn't reported if the key wasn't held at the last frame either.
            if (Raylib.IsKeyUp((KeyboardKey)code) && !Raylib.IsKeyReleased((KeyboardKey)code)) _tapped.Add(key);
        }

        // Only now, so that Control is still held when V follows within the same frame.
        foreach (var key in _tapped) Add(new InputEvent(InputEventKind.KeyUp, key, pointer));
        _tapped.Clear();

        foreach (var (code, key) in WindowKeys.Keys)
        {
            // A key that was pressed and released since the last frame may also have repeated. Another press now would never end.
            if (Raylib.IsKeyPressedRepeat(code) && Raylib.IsKeyDown(code)) Add(new InputEvent(InputEventKind.KeyDown, key, pointer, Again: true));
            if (Raylib.IsKeyReleased(code)) Add(new InputEvent(InputEventKind.KeyUp, key, pointer));
        }

        return isFullScreenWanted;
    }

    /// <summary>
    /// The stick that is pushed farthest counts, since systems also report devices as gamepads that are none, and often as the first.
    /// </summary>
    private void CollectStick()
    {
        var stick = Vector2.Zero;
        for (var pad = 0; pad < MostGamepads; pad++)
        {
            if (!Raylib.IsGamepadAvailable(pad)) continue;
            var own = new Vector2(Raylib.GetGamepadAxisMovement(pad, GamepadAxis.LeftX), -Raylib.GetGamepadAxisMovement(pad, GamepadAxis.LeftY));
            if (own.Length() > Math.Max(StickRest, stick.Length())) stick = own;
        }

        if (stick != _stick) Add(new InputEvent(InputEventKind.Stick, Amount: _stick = stick));
    }
}
