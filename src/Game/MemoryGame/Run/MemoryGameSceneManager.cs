namespace Quenvell.MemoryGame;

/// <summary>Switches between the states of the memory game when a signal asks for it.</summary>
public sealed class MemoryGameSceneManager(IEnumerable<MemoryGameState> states, SignalBus signalBus, Lifetime lifetime, GameTime time)
    : IInitializable, ITickable, IDisposable
{
    private readonly Dictionary<MemoryGameStateEnum, MemoryGameState> _states = states.ToDictionary(static state => state.State);
    private MemoryGameState? _currentGameState;

    public void Initialize() => signalBus.Subscribe<MemoryGameChangeStateSignal>(signal => ChangeState(_states[signal.MemoryGameState]), lifetime);

    public void Tick()
    {
        if (time.Scale > 0) _currentGameState?.OnTick();
    }

    public void Dispose() => _currentGameState?.OnDisable();

    private void ChangeState(MemoryGameState newState)
    {
        _currentGameState?.OnDisable();
        _currentGameState = newState;
        newState.OnEnable();
    }
}
