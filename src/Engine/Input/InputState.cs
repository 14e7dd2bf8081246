namespace Corvamere.Engine;

/// <summary>What is held, and where everything stands, as far as the events of this tick have been told.</summary>
public sealed class InputState
{
    private readonly HashSet<Key> _held = [];

    /// <summary>In pixels from the upper left corner of the screen.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>How far the pointer has moved in this tick.</summary>
    public Vector2 PointerStep { get; private set; }

    /// <summary>Lines that the wheel was turned in this tick.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>The gamepad's left stick, with y up.</summary>
    public Vector2 Stick { get; private set; }

    public bool IsHeld(Key key) => _held.Contains(key);

    internal void BeginTick() => PointerStep = Wheel = Vector2.Zero;

    internal void Hold(Key key) => _held.Add(key);

    /// <param name="isTaken">Meant for somebody else: only the pointer's place counts.</param>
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
