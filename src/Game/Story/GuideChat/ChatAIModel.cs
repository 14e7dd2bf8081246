namespace Quenvell.Game;

/// <summary>The conversation with the guide. It goes on while the window is closed, and only one question is answered at a time.</summary>
public sealed class ChatAIModel(
    ChatAIConfigurationSO configuration, IChatCompletionClient service, GuideNotes notes, ConversationFile file, SeededRandom random,
    Waits waits, Lifetime lifetime, ILogger<ChatAIModel> logger)
{
    private const string Greeting = "Greet user like you know each other, use name.";
    private const string Failure = "Error occured while trying to get response.";

    /// <summary>Limit for what is sent to the service. The oldest messages of a long conversation are left out.</summary>
    private const int MostTokens = 3000;

    /// <summary>
    /// Longest message in characters. Longer ones are cut, since the window has to lay out the whole text. The guide is asked for about twenty words.
    /// </summary>
    private const int LongestMessage = 4000;

    /// <summary>Delay before an answer from the notes, as if the guide had to look it up.</summary>
    private const double SecondsToLookUp = 0.7;

    private readonly List<ChatBubble> _bubbles = [];
    private List<ChatMessage> _messages = [];

    /// <summary>The messages that the window shows.</summary>
    public IReadOnlyList<ChatBubble> Bubbles => _bubbles;

    public IReadOnlyList<ChatMessage> MessageList => _messages;

    public ChatAIStateEnum State { get; private set; }

    /// <summary>Grows with each change, so that the window knows when to update.</summary>
    public int Changes { get; private set; }

    private bool IsChatInitialized => _messages.Count > 0;

    /// <summary>Restores the last conversation, or begins a new one.</summary>
    public void Open()
    {
        if (IsChatInitialized || State == ChatAIStateEnum.Process) return;
        _messages = file.Load().ConvertAll(static message => message with { Content = CutShort(message.Content) });
        if (!_messages.Exists(static message => message.Kind is ChatAIRoleEnum.User or ChatAIRoleEnum.Assistant)) _messages.Clear();
        if (!IsChatInitialized)
        {
            ChatAIQuery(Greeting, ChatAIRoleEnum.System);
            return;
        }

        foreach (var message in _messages)
        {
            if (message.Kind is ChatAIRoleEnum.User or ChatAIRoleEnum.Assistant) Show(message.Content, message.Kind == ChatAIRoleEnum.User);
        }
    }

    /// <summary>Returns whether the question was accepted. Empty questions aren't, nor any while an answer is awaited.</summary>
    public bool Ask(string prompt)
    {
        if (prompt.Length == 0 || State == ChatAIStateEnum.Process) return false;
        Show(prompt, isPlayer: true);
        ChatAIQuery(prompt, ChatAIRoleEnum.User);
        return true;
    }

    /// <summary>Deletes the conversation and begins a new one, unless an answer is awaited.</summary>
    public void Clear()
    {
        if (State == ChatAIStateEnum.Process) return;
        _messages.Clear();
        _bubbles.Clear();
        file.Clear();
        ChatAIQuery(Greeting, ChatAIRoleEnum.System);
    }

    private void ChatAIQuery(string prompt, ChatAIRoleEnum role)
    {
        ChangeState(ChatAIStateEnum.Process);
        if (!IsChatInitialized)
        {
            var opening = configuration.ConversationInitialization.GetInitializationMessage((int)(random.Next() >> 1));
            _messages.Add(new ChatMessage(ChatAIRoleEnum.System, opening));
        }

        _messages.Add(new ChatMessage(role, prompt));
        waits.Start(ProcessResponse);
    }

    private async Task ProcessResponse()
    {
        var answer = "";
        try
        {
            answer = await FindAnswer();
        }
        finally
        {
            if (answer.Length > 0) _messages.Add(new ChatMessage(ChatAIRoleEnum.Assistant, answer));
            else _messages.RemoveAt(_messages.Count - 1);
            Show(answer.Length > 0 ? answer : Failure, isPlayer: false);
            file.Save(_messages);
            ChangeState(ChatAIStateEnum.None);
            logger.LogDebug("Tokens for this conversation completion: {Tokens}", GPTTokenCounter.GetAverageConversationTokenAmount(_messages));
        }
    }

    /// <summary>Without a service the guide answers from the notes.</summary>
    private async Task<string> FindAnswer()
    {
        if (service.IsSetUp) return CutShort(await service.Complete(MessagesToSend(), configuration.AISetup.Temperature) ?? "");
        await waits.Milliseconds(SecondsToLookUp * 1000, lifetime);
        var question = _messages[^1];
        return question.Kind == ChatAIRoleEnum.User ? notes.Answer(question.Content) : $"{notes.Greet()} {notes.OfflineNotice}";
    }

    /// <summary>The description of the guide and the newest messages that fit.</summary>
    private List<ChatMessage> MessagesToSend()
    {
        var sent = _messages.FindAll(static message => message.Kind is ChatAIRoleEnum.User or ChatAIRoleEnum.Assistant or ChatAIRoleEnum.System);
        while (sent.Count > 2 && GPTTokenCounter.GetAverageConversationTokenAmount(sent) > MostTokens) sent.RemoveAt(1);
        return sent;
    }

    private static string CutShort(string text)
    {
        if (text.Length <= LongestMessage) return text;
        var length = LongestMessage - 1;
        if (char.IsHighSurrogate(text[length - 1])) length--;
        return $"{text.AsSpan(0, length)}…";
    }

    private void Show(string text, bool isPlayer)
    {
        _bubbles.Add(new ChatBubble(text, isPlayer));
        Changes++;
    }

    private void ChangeState(ChatAIStateEnum state)
    {
        State = state;
        Changes++;
    }
}

public readonly record struct ChatBubble(string Text, bool IsPlayer);
