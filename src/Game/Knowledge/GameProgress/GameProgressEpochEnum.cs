/*
 * Numbers eight epochs from 1, with 0 for none.
 */
namespace Quenvell;

public enum GameProgressEpochEnum
{
    None = 0,
    firstEpoch = 1,
    secondEpoch = 2,
    thirdEpoch = 3,
    fourthEpoch = 4,
    fifthEpoch = 5,
    sixEpoch = 6,
    sevenEpoch = 7,
    eightEpoch = 8,
}
