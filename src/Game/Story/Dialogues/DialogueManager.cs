namespace Quenvell.Game;

/// <summary>Leads through one dialogue at a time, and remembers which ones need not be spoken again.</summary>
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

    /// <summary>It was said to its end, and need not be said again.</summary>
    public bool IsDone(DialogueTypeEnum dialogue) => _doneDialogues.GetValueOrDefault(dialogue);

    /// <summary>Who hears of an end may ask for the next dialogue, which begins when all have heard of it: they would take the new one for the old.</summary>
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
        // Already now, since the next dialogue may begin before this one ends.
        if (request is { IsSave: true, BlockInput: false }) MarkDone(request.DialogueType);
        SpeakFrom(dialogue.DialogueNodes.FirstOrDefault());
    }

    /// <summary>Says all that comes before the next question or the end.</summary>
    private void SpeakFrom(DialogueNodeSO? node)
    {
        var sentences = new List<string>();
        while (node is { Children.Count: < 2 } && sentences.Count < _dialogue.DialogueNodes.Count)
        {
            sentences.Add(node.Sentence);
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

    /// <summary>The player's own words stand on the button; what is spoken follows them.</summary>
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
