namespace Quenvell.Data;

/// <summary>Commands for the conversation window.</summary>
public enum ModifyConversationStateEnum
{
    None = 0,
    PushMonologue = 1,
    PushOptionSelect = 2,
    EndConversation = 3,
}
