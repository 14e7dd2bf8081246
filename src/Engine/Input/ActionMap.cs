namespace Corvamere.Engine;

/// <summary>The actions of one kind of scene; they are switched on and off together by <see cref="InputMaps"/>.</summary>
public abstract class ActionMap
{
    private InputAction[]? _actions;

    public bool IsEnabled { get; private set; }

    /// <summary>In the order in which they hear of what happened: places before presses.</summary>
    protected abstract IEnumerable<InputAction> Actions { get; }

    private InputAction[] All => _actions ??= [.. Actions];

    internal void Enable(InputState state)
    {
        IsEnabled = true;
        foreach (var action in All) action.Enable(state);
    }

    /// <summary>Places last, so that who ends a press still knows where it was.</summary>
    internal void Disable()
    {
        IsEnabled = false;
        foreach (var action in All.Reverse()) action.Disable();
    }

    internal void Update(InputState state)
    {
        foreach (var action in All)
        {
            if (IsEnabled) action.Update(state);
        }
    }
}
