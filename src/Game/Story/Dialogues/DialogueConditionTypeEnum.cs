namespace Quenvell.Data;

/// <summary>What a dialogue can depend on.</summary>
public enum DialogueConditionTypeEnum
{
    HasCompletedQuest = 0,
}
