/*
 * Names the kinds of condition for a dialogue, here a completed quest.
 */
namespace Quenvell.Data;

public enum DialogueConditionTypeEnum
{
    HasCompletedQuest = 0,
}
