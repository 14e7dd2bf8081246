using System.Text;

namespace Corvamere.Engine;

public enum InputEventKind
{
    KeyDown,
    KeyUp,

    /// <summary>A character was typed. Keys that are held repeat it.</summary>
    Text,
    PointerMove,
    PointerDown,
    PointerUp,
    Wheel,

    Stick,
}

/// <param name="Key">The key, or the button of the mouse.</param>
/// <param name="Position">Position of the pointer, in pixels from the upper left corner.</param>
/// <param name="Amount">Lines of the wheel, or the position of the stick from -1 to 1, with y up.</param>
/// <param name="Again">Whether the event is a repetition of a key that is held.</param>
public readonly record struct InputEvent(
    InputEventKind Kind,
    Key Key = Key.None,
    Vector2 Position = default,
    Vector2 Amount = default,
    Rune Character = default,
    bool Again = false);
