namespace Quenvell.MemoryGame;

/// <summary>A state of the memory game. A run enters most of them many times.</summary>
public interface IMemoryGameState
{
    MemoryGameStateEnum State { get; }

    void OnEnable();

    void OnDisable();

    /// <summary>Called in each tick while the game is not paused.</summary>
    void OnTick();
}
