/*
 * Turns signals into input state: one selects the enabled map of actions, another switches the
 * canvas pointer. Initialize subscribes to both for the length of one lifetime, and Dispose ends
 * it. In between, Tick drives the game input.
 */
namespace Quenvell.Game;

/// <summary>Switches between the maps of actions, and keeps the game's input going while time runs.</summary>
public sealed class InputManager(PlayerActions actions, InputMaps maps, CanvasPointer pointer, GameInputController gameInput, SignalBus signalBus, GameTime time)
    : IInitializable, ITickable, IDisposable
{
    private readonly Lifetime _lifetime = new();

    public void Initialize()
    {
        signalBus.Subscribe<ChangeInputMapSignal>(ChangeInputMap, _lifetime);
        signalBus.Subscribe<ActivateEventSystemSignal>(OnActivateEventSystem, _lifetime);
    }

    public void Tick()
    {
        // At scale 0 only this update stops; the signal handlers still switch maps and the
        // pointer.
        if (time.Scale > 0) gameInput.Update();
    }

    public void ChangeInputMap(ChangeInputMapSignal signal) => maps.Enabled = actions.Find(signal.InputMap);

    public void Dispose()
    {
        maps.Enabled = null;
        // Ends both subscriptions, so a later signal can't enable a map again.
        _lifetime.End();
    }

    private void OnActivateEventSystem(ActivateEventSystemSignal signal) => pointer.Enabled = signal.State;
}
