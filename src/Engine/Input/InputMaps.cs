namespace Corvamere.Engine;

/// <summary>Passes the player's input to the actions of the enabled map.</summary>
public sealed class InputMaps(IEnumerable<IInputClaim> claims, ILogger<InputMaps> logger, IHost? host = null) : ITickStep
{
    private readonly IInputClaim[] _claims = [.. claims];
    private readonly InputState _state = new();

    public TickStage Stage => TickStage.Input;

    /// <summary>The only map whose actions receive input. Null if there is none.</summary>
    public ActionMap? Enabled
    {
        get;
        set
        {
            if (value == field) return;
            field?.Disable(_state, logger);
            field = value;
            value?.Enable(_state, logger);
        }
    }

    public void Run()
    {
        if (host is null) return;
        _state.BeginTick();
        Tell();
        foreach (ref readonly var input in host.Events)
        {
            _state.Take(input, IsTaken(input));
            Tell();
        }
    }

    private bool IsTaken(in InputEvent input)
    {
        foreach (var claim in _claims)
        {
            if (input.Kind switch
            {
                InputEventKind.PointerDown => claim.TakesPointer(input.Position),
                InputEventKind.Wheel => claim.TakesPointer(_state.Pointer),
                InputEventKind.KeyDown => claim.TakesKeys,
                _ => false,
            })
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Called after every event, so that a press is reported with the place where it happened.</summary>
    private void Tell() => Enabled?.Update(_state, logger);
}
