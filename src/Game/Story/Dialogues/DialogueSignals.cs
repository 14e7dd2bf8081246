namespace Quenvell.Game;

/// <summary>Starts a dialogue with the guide. If the dialogue need not be repeated, the end of the conversation is signalled at once.</summary>
public sealed class DialogueSignal
{
    public DialogueTypeEnum DialogueType;

    public bool BlockInput = true;

    /// <summary>Whether the dialogue is remembered, so that it won't be repeated.</summary>
    public bool IsSave = true;
}

/// <summary>Marks dialogues as spoken, so that they won't be repeated.</summary>
public sealed class DialogueSaveSignal(List<DialogueTypeEnum> dialoguesToSave)
{
    public List<DialogueTypeEnum> DialoguesToSave = dialoguesToSave;
}
