namespace Quenvell.Game;

/// <summary>Has a character say something, ask something, or fall silent.</summary>
public sealed class UICharacterConversationSignal
{
    public ModifyConversationStateEnum ModifyConversationState;

    public string[] ConversationMessagesToEnqueue = [];

    public string ConversationSelectOptionLabel = "";

    public string[] ConversationSelectOptionContents = [];

    public bool BlockInput;
}
