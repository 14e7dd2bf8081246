namespace Quenvell.Game;

/// <summary>Reports how the pointer is used on a collection table. A press drags the table, and a short one also selects what is there.</summary>
public sealed class PhysicsTableInputController : ITickable, IDisposable
{
    private const double SecondsOfTap = 0.2;

    private readonly PhysicsTableMapActions _actions;
    private readonly GameInputModel _input;
    private readonly SignalBus _signalBus;
    private readonly GameTime _time;

    /// <summary>Reused in each tick, so that dragging allocates nothing.</summary>
    private readonly PhysicsTableSwipeSignal _swipe = new();

    private (Vector2 Place, long Tick)? _press;

    public PhysicsTableInputController(PlayerActions actions, GameInputModel input, SignalBus signalBus, GameTime time)
    {
        (_input, _signalBus, _time) = (input, signalBus, time);
        _actions = actions.PhysicsTableMap;
        _actions.Tap.Started += OnTapStarted;
        _actions.Tap.Cancelled += OnTapCancelled;
    }

    /// <summary>The tick of the press is skipped, since the movement since the last press is no swipe.</summary>
    public void Tick()
    {
        if (_press is not { } press || _time.Tick == press.Tick || _input.IsBlocked || _time.IsPaused) return;
        _swipe.Delta = _actions.Swipe.Value * new Vector2(1, -1);
        _signalBus.Fire(_swipe);
    }

    public void Dispose()
    {
        _actions.Tap.Started -= OnTapStarted;
        _actions.Tap.Cancelled -= OnTapCancelled;
    }

    private void OnTapStarted()
    {
        if (!_input.IsBlocked) _press = (_actions.Pointer.Value, _time.Tick);
    }

    /// <summary>Ends the press even while the input is blocked, otherwise the table would follow the pointer afterwards.</summary>
    private void OnTapCancelled()
    {
        var press = _press;
        _press = null;
        if (press is var (place, tick) && !_input.IsBlocked && (_time.Tick - tick) * GameTime.TickSeconds <= SecondsOfTap)
            _signalBus.Fire(new PhysicsTableTapSignal { Value = place });
    }
}
