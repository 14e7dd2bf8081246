namespace Quenvell;

/// <summary>The looks of a cell on the memory game's grid.</summary>
public enum CellColorTypeEnum
{
    Default = 0,
    Correct = 1,
    Incorrect = 2,
    StartingPoint = 3,
}
