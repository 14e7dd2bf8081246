namespace Quenvell.MemoryGame;

/// <summary>A state of the memory game. A new one is made each time.</summary>
public interface IMemoryGameState
{
    void OnEnable();

    void OnDisable();

    /// <summary>Each tick while the game is not paused.</summary>
    void OnTick();
}
