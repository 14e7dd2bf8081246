/*
 * Lists the colour states of a floor cell; Default is zero, so it holds until another is set.
 */
namespace Quenvell;

public enum CellColorTypeEnum
{
    Default = 0,
    Correct = 1,
    Incorrect = 2,
    StartingPoint = 3,
}
