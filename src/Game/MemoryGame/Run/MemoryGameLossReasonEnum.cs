namespace Quenvell.MemoryGame;

public enum MemoryGameLossReasonEnum
{
    Timeout = 0,
    WrongCell = 1,
}
