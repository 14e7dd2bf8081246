namespace Quenvell.MemoryGame;

/// <summary>A state of the memory game. A run comes to most of them again and again.</summary>
public interface IMemoryGameState
{
    MemoryGameStateEnum State { get; }

    void OnEnable();

    void OnDisable();

    /// <summary>Each tick while the game is not paused.</summary>
    void OnTick();
}
