using System.Text;

namespace Corvamere.Engine;

/// <summary>What happened to the keyboard, the mouse or the gamepad.</summary>
public enum InputEventKind
{
    KeyDown,
    KeyUp,

    /// <summary>A character was typed; keys held down type it again.</summary>
    Text,
    PointerMove,
    PointerDown,
    PointerUp,
    Wheel,

    /// <summary>The gamepad's left stick moved.</summary>
    Stick,
}

/// <summary>One thing that the player did.</summary>
/// <param name="Key">For keys and for buttons of the mouse and the gamepad.</param>
/// <param name="Position">Of the pointer, in pixels from the upper left corner.</param>
/// <param name="Amount">Lines of the wheel, or the stick from -1 to 1 with y up.</param>
/// <param name="Again">A key that is held down repeats itself.</param>
public readonly record struct InputEvent(
    InputEventKind Kind,
    Key Key = Key.None,
    Vector2 Position = default,
    Vector2 Amount = default,
    Rune Character = default,
    bool Again = false);
