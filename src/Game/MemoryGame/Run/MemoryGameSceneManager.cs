namespace Quenvell.MemoryGame;

/// <summary>Puts the memory game from one state into the next, as the signals say.</summary>
public sealed class MemoryGameSceneManager(MemoryGameRun run, SignalBus signalBus, Lifetime lifetime, GameTime time) : IInitializable, ITickable, IDisposable
{
    private IMemoryGameState? _currentGameState;

    public void Initialize() => signalBus.Subscribe<MemoryGameChangeStateSignal>(signal => ChangeState(GetState(signal.MemoryGameState)), lifetime);

    public void Tick()
    {
        if (time.Scale > 0) _currentGameState?.OnTick();
    }

    public void Dispose() => _currentGameState?.OnDisable();

    private IMemoryGameState GetState(MemoryGameStateEnum state) => state switch
    {
        MemoryGameStateEnum.Initialize => new MemoryGameInitializeState(run),
        MemoryGameStateEnum.CreateSequence => new MemoryGameCreateSequenceState(run),
        MemoryGameStateEnum.CreateCells => new MemoryGameCreateCellsState(run),
        MemoryGameStateEnum.RevealSequence => new MemoryGameRevealSequenceState(run),
        MemoryGameStateEnum.PreparationTime => new MemoryGamePreparationState(run),
        MemoryGameStateEnum.ClickingTime => new MemoryGameClickingState(run),
        MemoryGameStateEnum.SequenceComplete => new MemoryGameSequenceCompleteState(run),
        MemoryGameStateEnum.Death => new MemoryGameDeathState(run),
        MemoryGameStateEnum.Revive => new MemoryGameReviveState(run),
        MemoryGameStateEnum.Loss => new MemoryGameLossState(run),
        MemoryGameStateEnum.TreasureGame => new MemoryGameTreasureGameState(run),
        _ => throw new ArgumentOutOfRangeException(nameof(state), state, "Unknown memory game state."),
    };

    private void ChangeState(IMemoryGameState newState)
    {
        _currentGameState?.OnDisable();
        _currentGameState = newState;
        newState.OnEnable();
    }
}
