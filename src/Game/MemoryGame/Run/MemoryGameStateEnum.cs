namespace Quenvell.MemoryGame;

public enum MemoryGameStateEnum
{
    Initialize = 0,
    CreateSequence = 1,
    CreateCells = 2,
    RevealSequence = 3,
    PreparationTime = 4,
    ClickingTime = 5,
    SequenceComplete = 6,
    Death = 7,
    Revive = 8,
    Loss = 9,
    TreasureGame = 10,
}
