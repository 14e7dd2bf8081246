namespace Corvamere.Engine;

/// <summary>Reads a value from the player's devices for an action.</summary>
public readonly record struct InputBinding(Func<InputState, Vector2> Read)
{
    public static readonly InputBinding Pointer = new(static state => state.Pointer);

    public static readonly InputBinding PointerStep = new(static state => state.PointerStep);

    public static readonly InputBinding Wheel = new(static state => state.Wheel);

    public static readonly InputBinding Stick = new(static state => state.Stick);

    /// <summary>(1, 0) while the key or button is held.</summary>
    public static InputBinding Held(Key key) => new(state => state.IsHeld(key) ? Vector2.UnitX : Vector2.Zero);

    /// <summary>Combines four keys into a direction, like a stick.</summary>
    public static InputBinding Directions(Key up, Key left, Key down, Key right) => new(state =>
        new Vector2(Sign(state, right) - Sign(state, left), Sign(state, up) - Sign(state, down)).Direction());

    private static int Sign(InputState state, Key key) => state.IsHeld(key) ? 1 : 0;
}
