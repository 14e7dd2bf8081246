/*
 * Turns a request for a dialogue into a monologue for the speech window, then waits for the signal
 * that its messages are depleted. On that signal it stores the dialogue as done if the request
 * asks for it, ends the conversation and begins a request that came in during the ending.
 * Dialogues that are done or empty skip the monologue and go straight to the end signal.
 */
namespace Quenvell.Game;

/// <summary>Runs one dialogue at a time and remembers which dialogues need not be repeated.</summary>
public sealed class DialogueManager(
    DialoguesSO dialogues, SaveManager saveManager, SignalBus signalBus, Lifetime lifetime, ILogger<DialogueManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.DialogueManager), IInitializable
{
    [SaveField] private Dictionary<DialogueTypeEnum, bool> _doneDialogues = [];

    private DialogueSignal _request = new();
    private bool _isEnding;
    private DialogueSignal? _next;

    public void Initialize()
    {
        LoadFields();
        // Types that are absent from the save start as not done, while loaded values stay. Begin
        // relies on this, since it reads the flag by key.
        foreach (var dialogue in Enum.GetValues<DialogueTypeEnum>()) _doneDialogues.TryAdd(dialogue, false);
        SaveFields(forceImmediateWrite: false);
        signalBus.Subscribe<DialogueSignal>(OnDialogueSignal, lifetime);
        signalBus.Subscribe<DialogueSaveSignal>(signal => MarkDone(signal.DialoguesToSave), lifetime);
        signalBus.Subscribe<UICharacterConversationReturnSignal>(OnCharacterConversationReturnSignal, lifetime);
    }

    /// <summary>
    /// A subscriber to the end of a dialogue may request the next one. That one begins after all subscribers were told, or they would mistake it for the old
    /// one.
    /// </summary>
    private void OnDialogueSignal(DialogueSignal signal)
    {
        // There is one slot, so of several requests made during an ending the last one wins.
        _next = signal;
        // Begin may end a skipped dialogue at once, and a subscriber to that end may fill the slot
        // again, so the loop checks it after each round.
        while (!_isEnding && _next is { } request)
        {
            _next = null;
            Begin(request);
        }
    }

    private void Begin(DialogueSignal request)
    {
        var sentences = dialogues.Dialogues.GetValueOrDefault(request.DialogueType)?.DialogueNodes.Select(static node => node.Sentence).ToArray() ?? [];
        if (sentences.Length == 0) logger.LogError("Nothing is written for the dialogue {Type}.", request.DialogueType);
        if (sentences.Length == 0 || _doneDialogues[request.DialogueType])
        {
            EndConversation(blockInput: false); // Whoever has asked waits for this.
            return;
        }

        // Kept for the return signal, whose handler reads IsSave and BlockInput from it.
        _request = request;
        signalBus.Fire(new UICharacterConversationSignal
        {
            ModifyConversationState = ModifyConversationStateEnum.PushMonologue,
            ConversationMessagesToEnqueue = sentences,
            BlockInput = request.BlockInput,
        });
    }

    private void OnCharacterConversationReturnSignal(UICharacterConversationReturnSignal signal)
    {
        if (signal.ConversationReturnState != ConversationReturnStateEnum.ConversationMessagesDepleted) return;
        if (_request.IsSave) MarkDone([_request.DialogueType]);
        EndConversation(_request.BlockInput);
        if (_next is { } next) OnDialogueSignal(next);
    }

    private void EndConversation(bool blockInput)
    {
        // While this is set, OnDialogueSignal only stores a request; the caller begins it
        // afterwards.
        _isEnding = true;
        signalBus.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation, BlockInput = blockInput });
        _isEnding = false;
    }

    private void MarkDone(List<DialogueTypeEnum> types)
    {
        foreach (var type in types) _doneDialogues[type] = true;
        SaveFields(forceImmediateWrite: false);
    }
}
