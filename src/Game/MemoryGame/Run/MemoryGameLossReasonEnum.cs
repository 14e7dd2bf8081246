namespace Quenvell.MemoryGame;

/// <summary>Why a round of the memory game was lost.</summary>
public enum MemoryGameLossReasonEnum
{
    Timeout = 0,
    WrongCell = 1,
}
