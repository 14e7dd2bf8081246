namespace Corvamere.Engine;

/// <summary>
/// Something that the player can do with any device. An action starts when its value leaves zero, performs with every new value, and is cancelled when the
/// value is zero again or its map is disabled.
/// </summary>
public sealed class InputAction
{
    private readonly InputBinding[] _bindings;
    private readonly bool _isPress;
    private bool _isLeftOver;

    private InputAction(InputBinding[] bindings, bool isPress) => (_bindings, _isPress) = (bindings, isPress);

    public event Action? Started;

    public event Action? Performed;

    public event Action? Cancelled;

    /// <summary>The value of the binding that is pushed farthest.</summary>
    public Vector2 Value { get; private set; }

    public bool IsActive => Value != Vector2.Zero;

    /// <summary>Creates an action for a press of any of these keys. A key that is already held when the map is enabled must be released first.</summary>
    public static InputAction Press(params ReadOnlySpan<Key> keys)
    {
        var bindings = new InputBinding[keys.Length];
        for (var i = 0; i < keys.Length; i++) bindings[i] = InputBinding.Held(keys[i]);
        return new InputAction(bindings, isPress: true);
    }

    /// <summary>Creates an action for a position, a movement or a direction. Its value is known as soon as the map is enabled.</summary>
    public static InputAction Reading(params InputBinding[] bindings) => new(bindings, isPress: false);

    internal void Enable(InputState state)
    {
        _isLeftOver = _isPress && Read(state) != Vector2.Zero;
        Update(state);
    }

    internal void Disable() => Change(Vector2.Zero);

    internal void Update(InputState state)
    {
        var value = Read(state);
        if (value == Vector2.Zero) _isLeftOver = false;
        if (!_isLeftOver) Change(value);
    }

    private Vector2 Read(InputState state)
    {
        var value = Vector2.Zero;
        foreach (var binding in _bindings)
        {
            var other = binding.Read(state);
            if (other.LengthSquared() > value.LengthSquared()) value = other;
        }

        return value;
    }

    private void Change(Vector2 value)
    {
        if (value == Value) return;
        var wasActive = IsActive;
        Value = value;
        if (!wasActive) Started?.Invoke();
        if (IsActive) Performed?.Invoke();
        else Cancelled?.Invoke();
    }
}
