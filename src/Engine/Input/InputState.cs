namespace Corvamere.Engine;

/// <summary>The state of the player's devices after the events that have been handled so far in this tick.</summary>
public sealed class InputState
{
    private readonly HashSet<Key> _held = [];

    /// <summary>In pixels, from the upper left corner of the screen.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>Distance that the pointer has moved in this tick.</summary>
    public Vector2 PointerStep { get; private set; }

    /// <summary>Lines by which the wheel was turned in this tick.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>The gamepad's left stick. Up is positive.</summary>
    public Vector2 Stick { get; private set; }

    public bool IsHeld(Key key) => _held.Contains(key);

    internal void BeginTick() => PointerStep = Wheel = Vector2.Zero;

    /// <param name="isTaken">Whether the interface has taken the event. Then only the pointer's position is updated.</param>
    internal void Take(in InputEvent input, bool isTaken)
    {
        if (input.Kind is InputEventKind.PointerMove or InputEventKind.PointerDown or InputEventKind.PointerUp)
        {
            PointerStep += input.Position - Pointer;
            Pointer = input.Position;
        }

        if (isTaken) return;
        switch (input.Kind)
        {
            case InputEventKind.KeyDown or InputEventKind.PointerDown:
                _held.Add(input.Key);
                break;
            case InputEventKind.KeyUp or InputEventKind.PointerUp:
                _held.Remove(input.Key);
                break;
            case InputEventKind.Wheel:
                Wheel += input.Amount;
                break;
            case InputEventKind.Stick:
                Stick = input.Amount;
                break;
        }
    }
}
