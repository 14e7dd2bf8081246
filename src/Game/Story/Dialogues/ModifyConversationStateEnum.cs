namespace Quenvell.Data;

/// <summary>What a conversation is told to do next.</summary>
public enum ModifyConversationStateEnum
{
    None = 0,
    PushMonologue = 1,
    PushOptionSelect = 2,
    EndConversation = 3,
}
