namespace Quenvell.Game;

/// <summary>Lets a character speak or ask, or ends the conversation.</summary>
public sealed class UICharacterConversationSignal
{
    public ModifyConversationStateEnum ModifyConversationState;

    public string[] ConversationMessagesToEnqueue = [];

    public string ConversationSelectOptionLabel = "";

    public string[] ConversationSelectOptionContents = [];

    /// <summary>Whether the player's input is blocked during the conversation, or was until its end.</summary>
    public bool BlockInput;
}

/// <summary>Raised when all messages were shown or the player has chosen an answer.</summary>
public sealed class UICharacterConversationReturnSignal
{
    public ConversationReturnStateEnum ConversationReturnState;

    /// <summary>Index of the chosen answer.</summary>
    public int ConversationOptionSelected;
}

/// <summary>Raised when the character's voice is switched on or off.</summary>
public sealed class UICharacterConversationAudioSignal
{
    public bool IsMute;
}
