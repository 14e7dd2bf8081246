namespace Quenvell.Game;

/// <summary>Enables one map of actions at a time, and updates the game's input unless the game is paused.</summary>
public sealed class InputManager(
    PlayerActions actions, InputMaps maps, CanvasPointer pointer, GameInputController gameInput, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime,
    GameTime time)
    : IInitializable, ITickable, IDisposable
{
    public void Initialize()
    {
        signalBus.Subscribe<ChangeInputMapSignal>(ChangeInputMap, lifetime);
        holds.Follow(PlayerHoldEnum.Pointer, isHeld => pointer.Enabled = !isHeld, lifetime);
    }

    public void Tick()
    {
        if (time.Scale > 0) gameInput.Update();
    }

    public void ChangeInputMap(ChangeInputMapSignal signal) => maps.Enabled = actions.Find(signal.InputMap);

    public void Dispose() => maps.Enabled = null;
}
