namespace Quenvell.MemoryGame;

/// <summary>The kinds of cell on the memory game's grid.</summary>
public enum CellTypeEnum
{
    Correct = 0,
    Incorrect = 1,
    StartingPoint = 2,
}
