namespace Quenvell.UI;

/// <summary>What the conversation window is doing.</summary>
public enum UIConversationStateEnum
{
    None = 0,
    Idle = 1,
    Monologue = 2,
    SelectOption = 3,
}
