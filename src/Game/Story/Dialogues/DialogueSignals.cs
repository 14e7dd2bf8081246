namespace Quenvell.Game;

/// <summary>Has the guide say something. A dialogue that was spoken before is answered at once by the end of the conversation.</summary>
public sealed class DialogueSignal
{
    public DialogueTypeEnum DialogueType;

    public bool BlockInput = true;

    /// <summary>It won't be spoken again.</summary>
    public bool IsSave = true;
}

/// <summary>These dialogues need not be spoken again.</summary>
public sealed class DialogueSaveSignal(List<DialogueTypeEnum> dialoguesToSave)
{
    public List<DialogueTypeEnum> DialoguesToSave = dialoguesToSave;
}
