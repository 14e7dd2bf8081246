namespace Quenvell.Game;

/// <summary>Actions in the world.</summary>
public sealed class GameMapActions : ActionMap
{
    public InputAction PrimaryContact { get; } = InputAction.Press(Key.MouseLeft);

    public InputAction PrimaryPointer { get; } = InputAction.Reading(InputBinding.Pointer);

    public InputAction Scroll { get; } = InputAction.Reading(InputBinding.Wheel);

    /// <summary>A direction with a length of up to 1.</summary>
    public InputAction Move { get; } = InputAction.Reading(
        InputBinding.Stick,
        InputBinding.Directions(Key.W, Key.A, Key.S, Key.D),
        InputBinding.Directions(Key.Up, Key.Left, Key.Down, Key.Right));

    protected override IEnumerable<InputAction> Actions => [PrimaryPointer, PrimaryContact, Scroll, Move];
}

/// <summary>Actions while only the interface can be used.</summary>
public sealed class UIMapActions : ActionMap
{
    public InputAction Tap { get; } = InputAction.Press(Key.MouseLeft);

    public InputAction PrimaryPointer { get; } = InputAction.Reading(InputBinding.Pointer);

    protected override IEnumerable<InputAction> Actions => [PrimaryPointer, Tap];
}

/// <summary>Actions in the view of the epochs.</summary>
public sealed class GameProgressMapActions : ActionMap
{
    public InputAction PrimaryContact { get; } = InputAction.Press(Key.MouseLeft);

    public InputAction PrimaryPointer { get; } = InputAction.Reading(InputBinding.Pointer);

    public InputAction Scroll { get; } = InputAction.Reading(InputBinding.Wheel);

    protected override IEnumerable<InputAction> Actions => [PrimaryPointer, PrimaryContact, Scroll];
}

public sealed class MemoryGameMapActions : ActionMap
{
    public InputAction Contact { get; } = InputAction.Press(Key.MouseLeft);

    public InputAction Pointer { get; } = InputAction.Reading(InputBinding.Pointer);

    protected override IEnumerable<InputAction> Actions => [Pointer, Contact];
}

/// <summary>Actions in the tables of elements and particles.</summary>
public sealed class PhysicsTableMapActions : ActionMap
{
    /// <summary>Movement of the pointer in this tick.</summary>
    public InputAction Swipe { get; } = InputAction.Reading(InputBinding.PointerStep);

    public InputAction Tap { get; } = InputAction.Press(Key.MouseLeft);

    public InputAction Pointer { get; } = InputAction.Reading(InputBinding.Pointer);

    protected override IEnumerable<InputAction> Actions => [Pointer, Tap, Swipe];
}
