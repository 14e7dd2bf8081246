namespace Corvamere.Engine;

/// <summary>Tells the actions of the enabled map what the player does, each thing in one tick only.</summary>
public sealed class InputMaps(IEnumerable<IInputClaim> claims, ILogger<InputMaps> logger, IHost? host = null) : ITickStep
{
    private readonly IInputClaim[] _claims = [.. claims];
    private readonly InputState _state = new();

    public TickStage Stage => TickStage.Input;

    /// <summary>The one map whose actions react, if any.</summary>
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

        if (!Array.Exists(_claims, static claim => claim.GivesPress)) return;
        _state.Hold(Key.MouseLeft);
        Tell();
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

    /// <summary>After every event, so that a quick press and release are both heard.</summary>
    private void Tell() => Enabled?.Update(_state, logger);
}
