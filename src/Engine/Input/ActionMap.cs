namespace Corvamere.Engine;

/// <summary>The actions of one kind of scene. <see cref="InputMaps"/> enables and disables them together.</summary>
public abstract class ActionMap
{
    private InputAction[]? _actions;

    public bool IsEnabled { get; private set; }

    /// <summary>The order in which actions receive input. Actions with a position come before presses.</summary>
    protected abstract IEnumerable<InputAction> Actions { get; }

    private InputAction[] All => _actions ??= [.. Actions];

    internal void Enable(InputState state, ILogger logger)
    {
        IsEnabled = true;
        foreach (var action in All) Tell(action, static (a, s) => a.Enable(s), state, logger);
    }

    /// <summary>Actions with a position come last here, so that the end of a press still knows its position.</summary>
    internal void Disable(InputState state, ILogger logger)
    {
        IsEnabled = false;
        for (var i = All.Length - 1; i >= 0; i--) Tell(All[i], static (a, _) => a.Disable(), state, logger);
    }

    internal void Update(InputState state, ILogger logger)
    {
        foreach (var action in All)
        {
            if (IsEnabled) Tell(action, static (a, s) => a.Update(s), state, logger);
        }
    }

    /// <summary>An action that fails must not keep other actions from receiving input.</summary>
    private void Tell(InputAction action, Action<InputAction, InputState> call, InputState state, ILogger logger)
    {
        try
        {
            call(action, state);
        }
        catch (Exception exception)
        {
            logger.LogError(exception, "What an action of {Map} started has failed.", GetType().Name);
        }
    }
}
