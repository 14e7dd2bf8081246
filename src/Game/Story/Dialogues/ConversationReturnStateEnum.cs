namespace Quenvell.UI;

/// <summary>How a part of a conversation ended.</summary>
public enum ConversationReturnStateEnum
{
    None = 0,
    ConversationMessagesDepleted = 1,
    ConversationOptionSelected = 2,
}
