namespace Quenvell.Game;

/// <summary>Has a character say something, ask something, or fall silent. To break off a talk, send the end with <see cref="BlockInput"/>.</summary>
public sealed class UICharacterConversationSignal
{
    public ModifyConversationStateEnum ModifyConversationState;

    public string[] ConversationMessagesToEnqueue = [];

    public string ConversationSelectOptionLabel = "";

    public string[] ConversationSelectOptionContents = [];

    public bool BlockInput;

    /// <summary>The open window that this is about, if any.</summary>
    public WindowTypeEnum Explained;
}

/// <summary>All has been said, or the player has chosen an answer.</summary>
public sealed class UICharacterConversationReturnSignal
{
    public ConversationReturnStateEnum ConversationReturnState;

    /// <summary>The number of the answer; null if he does at once what it is about.</summary>
    public int? ConversationOptionSelected;
}

/// <summary>The character's voice was switched on or off.</summary>
public sealed class UICharacterConversationAudioSignal
{
    public bool IsMute;
}
