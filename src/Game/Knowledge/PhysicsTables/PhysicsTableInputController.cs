namespace Quenvell.Game;

/// <summary>Tells what the pointer does on a collection table: every press drags it, and a short one is a tap as well.</summary>
public sealed class PhysicsTableInputController : ITickable, IDisposable
{
    private const int TapMilliseconds = 200;

    private readonly PhysicsTableMapActions _actions;
    private readonly GameInputModel _input;
    private readonly SignalBus _signalBus;
    private readonly Waits _waits;
    private readonly GameTime _time;
    private readonly Lifetime _lifetime = new();

    /// <summary>Used again each tick, so that dragging allocates nothing.</summary>
    private readonly PhysicsTableSwipeSignal _swipe = new();

    private bool _isSwiping;
    private long _pressedTick;

    public PhysicsTableInputController(PlayerActions actions, GameInputModel input, SignalBus signalBus, Waits waits, GameTime time)
    {
        (_actions, _input, _signalBus, _waits, _time) = (actions.PhysicsTableMap, input, signalBus, waits, time);
        _actions.Tap.Started += OnTapStarted;
        _actions.Tap.Cancelled += OnTapCancelled;
    }

    /// <summary>A finger comes down anywhere: the way there from the last press is no swipe.</summary>
    public void Tick()
    {
        if (!_isSwiping || _time.Tick == _pressedTick || _input.IsBlocked || _time.Scale <= 0) return;
        _swipe.Delta = _actions.Swipe.Value * new Vector2(1, -1);
        _signalBus.Fire(_swipe);
    }

    public void Dispose()
    {
        _lifetime.End();
        _actions.Tap.Started -= OnTapStarted;
        _actions.Tap.Cancelled -= OnTapCancelled;
    }

    private void OnTapStarted()
    {
        if (_input.IsBlocked) return;
        (_isSwiping, _pressedTick) = (true, _time.Tick);
        _waits.Start(Tap);
    }

    /// <summary>Also while the input is blocked, or the table would follow the pointer from then on.</summary>
    private void OnTapCancelled() => _isSwiping = false;

    private async Task Tap()
    {
        var place = _actions.Pointer.Value;
        await _waits.Milliseconds(TapMilliseconds, _lifetime);
        if (!_actions.Tap.IsActive && !_input.IsBlocked) _signalBus.Fire(new PhysicsTableTapSignal { Value = place });
    }
}
