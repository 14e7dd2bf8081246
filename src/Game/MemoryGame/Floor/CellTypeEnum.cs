/*
 * Tells the cells of the sequence from wrong ones and from the pilot's first cell.
 */
namespace Quenvell.MemoryGame;

public enum CellTypeEnum
{
    Correct = 0,
    Incorrect = 1,
    StartingPoint = 2,
}
