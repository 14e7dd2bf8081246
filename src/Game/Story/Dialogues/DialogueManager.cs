namespace Quenvell.Game;

/// <summary>Runs one dialogue at a time and remembers which dialogues need not be repeated.</summary>
public sealed class DialogueManager(
    DialoguesSO dialogues, SaveManager saveManager, SignalBus signalBus, Lifetime lifetime, ILogger<DialogueManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.DialogueManager), IInitializable
{
    [SaveField] private Dictionary<DialogueTypeEnum, bool> _doneDialogues = [];

    private DialogueSignal _request = new();
    private DialogueSO _dialogue = new();
    private DialogueNodeSO? _question;
    private bool _isEnding;
    private DialogueSignal? _next;

    public void Initialize()
    {
        LoadFields();
        foreach (var dialogue in Enum.GetValues<DialogueTypeEnum>()) _doneDialogues.TryAdd(dialogue, false);
        SaveFields(forceImmediateWrite: false);
        signalBus.Subscribe<DialogueSignal>(OnDialogueSignal, lifetime);
        signalBus.Subscribe<DialogueSaveSignal>(OnDialogueSaveSignal, lifetime);
        signalBus.Subscribe<UICharacterConversationReturnSignal>(OnCharacterConversationReturnSignal, lifetime);
    }

    /// <summary>Whether the dialogue was spoken and need not be repeated.</summary>
    public bool IsDone(DialogueTypeEnum dialogue) => _doneDialogues.GetValueOrDefault(dialogue);

    /// <summary>
    /// A subscriber to the end of a dialogue may request the next one. That one begins after all subscribers were told, or they would mistake it for the old
    /// one.
    /// </summary>
    private void OnDialogueSignal(DialogueSignal signal)
    {
        _next = signal;
        while (!_isEnding && _next is { } request)
        {
            _next = null;
            Begin(request);
        }
    }

    private void Begin(DialogueSignal request)
    {
        if (!dialogues.Dialogues.TryGetValue(request.DialogueType, out var dialogue))
            logger.LogError("Nothing is written for the dialogue {Type}.", request.DialogueType);
        if (dialogue is null || _doneDialogues[request.DialogueType])
        {
            EndConversation(blockInput: false);
            return;
        }

        (_request, _dialogue) = (request, dialogue);
        // Marked already now, since the next dialogue may begin before this one ends.
        if (request is { IsSave: true, BlockInput: false }) MarkDone(request.DialogueType);
        SpeakFrom(dialogue.DialogueNodes.FirstOrDefault());
    }

    /// <summary>Says all sentences up to the next question or the end of the dialogue.</summary>
    private void SpeakFrom(DialogueNodeSO? node)
    {
        var sentences = new List<string>();
        while (node is { Children.Count: < 2 } && sentences.Count < _dialogue.DialogueNodes.Count)
        {
            sentences.Add(node.Sentence.Replace("*", _request.Subject, StringComparison.Ordinal));
            node = _dialogue.GetAllChildren(node).FirstOrDefault();
        }

        _question = node;
        if (sentences.Count == 0) GoOn();
        else signalBus.Fire(Command(ModifyConversationStateEnum.PushMonologue, [.. sentences]));
    }

    private void OnCharacterConversationReturnSignal(UICharacterConversationReturnSignal signal)
    {
        if (signal.ConversationReturnState == ConversationReturnStateEnum.ConversationMessagesDepleted) GoOn();
        else if (_question is { } question)
            SpeakFrom(signal.ConversationOptionSelected is { } answer ? Reply(_dialogue.GetAllChildren(question)[answer]) : null);
    }

    /// <summary>Returns what the guide says after this answer. The player's own words are only shown on the button.</summary>
    private DialogueNodeSO? Reply(DialogueNodeSO answer) =>
        answer.DialogueSpeaker == DialogueSpeakerEnum.PlayerCharacter ? _dialogue.GetAllChildren(answer).FirstOrDefault() : answer;

    private void GoOn()
    {
        if (_question is { } question)
        {
            var command = Command(ModifyConversationStateEnum.PushOptionSelect);
            command.ConversationSelectOptionLabel = question.Sentence;
            command.ConversationSelectOptionContents = [.. _dialogue.GetAllChildren(question).Select(static answer => answer.Sentence)];
            signalBus.Fire(command);
            return;
        }

        if (_request is { IsSave: true, BlockInput: true }) MarkDone(_request.DialogueType);
        EndConversation(_request.BlockInput);
        if (_next is { } next) OnDialogueSignal(next);
    }

    private void EndConversation(bool blockInput)
    {
        _isEnding = true;
        signalBus.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation, BlockInput = blockInput });
        _isEnding = false;
    }

    private UICharacterConversationSignal Command(ModifyConversationStateEnum state, params string[] messages) =>
        new() { ModifyConversationState = state, ConversationMessagesToEnqueue = messages, BlockInput = _request.BlockInput, Explained = _dialogue.Explains };

    private void OnDialogueSaveSignal(DialogueSaveSignal signal) => MarkDone([.. signal.DialoguesToSave]);

    private void MarkDone(params DialogueTypeEnum[] types)
    {
        foreach (var type in types) _doneDialogues[type] = true;
        SaveFields(forceImmediateWrite: false);
    }
}
