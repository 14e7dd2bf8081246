/*
 * Names the stages of a die's throw; a full one reports 2, 5, 4 in that order.
 */
namespace Quenvell.Data;

public enum DiceRollStateChangeTypeEnum
{
    None = 0,
    AwaitingDiceRoll = 1,
    DiceRollStarted = 2,
    DiceRollEnded = 3,
    ReplaceDiceWithUI = 4,
    DiceRollPreEndingEvent = 5,
    FinishedDiceRoll = 6,
}
