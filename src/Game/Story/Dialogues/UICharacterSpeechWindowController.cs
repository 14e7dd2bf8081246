namespace Quenvell.UI;

/// <summary>
/// The guide's speech window. A press completes the current line or shows the next one, and questions have buttons for the answers. If the player's input isn't
/// blocked, each line also advances by itself after the time needed to read it, except for a last line whose subject is highlighted.
/// </summary>
public sealed class UICharacterSpeechWindowController : SceneComponent
{
    private const string DialogueMute = "DialogueMute";

    /// <summary>Time to read a line: a fixed part, and a part for each letter. The player may be flying meanwhile and reads slowly.</summary>
    private const float SecondsToLookUp = 2, SecondsForLetter = 0.06f;

    [Content] private readonly Button _backgroundPanel = null!;
    [Content] private readonly Button _muteButton = null!;
    [Content] private readonly Image _muteImage = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly DevicePreferences _preferences = null!;
    [Service] private readonly GameInputModel _input = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly HighlightModel _highlight = null!;
    [Service] private readonly ConversationInput _conversation = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly ILogger<UICharacterSpeechWindowController> _logger = null!;
    [Service] private readonly IHost _host = null!;

    private readonly Queue<string> _messages = new();
    private RawPresses _presses = null!;
    private UICharacterSpeechWindowView _view = null!;
    private GuideStand _stand = null!;
    private UICharacterConversationAudioController _voice = null!;
    private bool _holdsPlayer;
    private Window? _explained;
    private double _pressedAt = double.NegativeInfinity;
    private double _shownAt;
    private double _spokeAt;

    /// <summary>Seconds after a press during which the panel ignores further presses.</summary>
    public float PanelTapCooldown { get; set; } = 0.3f;

    public UIConversationStateEnum ConversationState { get; private set; }

    private bool IsMidLine => ConversationState == UIConversationStateEnum.Monologue && !_view.IsMessageTextCompleted;

    private float SecondsToRead => SecondsToLookUp + SecondsForLetter * _view.MessageLength;

    /// <summary>Whether the last line is shown and its subject is highlighted.</summary>
    private bool IsAboutLit => _messages.Count == 0 && _highlight.AskedAt == _spokeAt;

    /// <summary>Whether the player has just pressed a button in the explained window.</summary>
    private bool IsActing => _explained is { IsOpen: true } window && _presses.LetGoAt is { } point
        && LitElement.FindChoices(window.Object).Exists(button => button is { ActiveInTree: true, IsInteractable: true } && button.ScreenBox.Contains(point));

    private bool GoesOnByItself => !_holdsPlayer && ConversationState == UIConversationStateEnum.Monologue;

    protected override void Created()
    {
        _presses = new RawPresses(_host);
        _view = Object.Get<UICharacterSpeechWindowView>()!;
        _stand = Object.Get<GuideStand>()!;
        _voice = Object.Get<UICharacterConversationAudioController>()!;
        _backgroundPanel.Clicked += OnPanelClicked;
        _muteButton.Clicked += OnMuteButtonClicked;
        _input.WorldClicked += OnWorldClicked;
        _conversation.BrokenOff += OnBrokenOff;
        _conversation.IsMidLine = () => IsMidLine;
        _conversation.TryFinishLine = TryFinishLine;
        _signalBus.Subscribe<UICharacterConversationSignal>(OnConversationSignal, Object.Lifetime);
        Object.Active = false;
    }

    protected override void Enabled() => SetMuteState(_preferences.GetInt(DialogueMute) != 0);

    protected override void Updated()
    {
        _backgroundPanel.Active = !_conversation.IsWaiting;
        if (GoesOnByItself && _explained is { IsOpen: false }) BreakOff();
        else if (!_view.IsMessageTextCompleted || _conversation.IsWaiting) _shownAt = _time.Elapsed;
        else if (GoesOnByItself && !IsAboutLit && _time.Elapsed - _shownAt >= SecondsToRead) NextMessage();
    }

    protected override void Destroyed()
    {
        _input.WorldClicked -= OnWorldClicked;
        _conversation.BrokenOff -= OnBrokenOff;
    }

    private void OnConversationSignal(UICharacterConversationSignal signal)
    {
        if (signal.ModifyConversationState is ModifyConversationStateEnum.PushMonologue or ModifyConversationStateEnum.PushOptionSelect)
        {
            if (!_holdsPlayer) _messages.Clear(); // A player who isn't held has moved on, so older messages are out of date.
            _holdsPlayer = _backgroundPanel.CatchesPointer = signal.BlockInput;
            // A held player can't use the press for anything else, and slow frames make a short press look held.
            _backgroundPanel.GivesHeldPress = !signal.BlockInput;
            _stand.Begin(signal.BlockInput);
            _explained = _windows.GetWindow(signal.Explained) is { IsOpen: true } window ? window : null;
        }

        switch (signal.ModifyConversationState)
        {
            case ModifyConversationStateEnum.PushMonologue:
                PushMonologue(signal.ConversationMessagesToEnqueue);
                break;
            case ModifyConversationStateEnum.PushOptionSelect:
                PushOptionSelect(signal.ConversationSelectOptionLabel, signal.ConversationSelectOptionContents);
                break;
            case ModifyConversationStateEnum.EndConversation:
                EndConversation();
                break;
        }
    }

    private void PushMonologue(string[] messages)
    {
        if (messages.Length == 0)
        {
            _logger.LogError("Conversation was invoked, but no messages were passed.");
            return;
        }

        _spokeAt = _time.Elapsed;
        foreach (var message in messages) _messages.Enqueue(message);
        Show(UIConversationStateEnum.Monologue, UIConversationContentPanelTypeEnum.Monologue);
        NextMessage();
    }

    private void PushOptionSelect(string label, string[] options)
    {
        if (label.Length == 0) _logger.LogError("Conversation has no message to put in option select label.");
        else if (options.Length == 0) _logger.LogError("Conversation has no options to put in.");
        if (label.Length == 0 || options.Length == 0) return;

        _view.UpdateOptionButtons(label, options, OnConversationOptionSelected);
        Show(UIConversationStateEnum.SelectOption, UIConversationContentPanelTypeEnum.OptionSelect);
        _voice.PlayRandomClip();
    }

    private void Show(UIConversationStateEnum state, UIConversationContentPanelTypeEnum panel)
    {
        ConversationState = state;
        _view.SetActiveContentPanelByType(panel);
        Object.Active = _backgroundPanel.Active = true;
    }

    private void NextMessage()
    {
        if (_messages.TryDequeue(out var message))
        {
            _view.SetMessageText(message);
            _voice.PlayRandomClip();
            return;
        }

        ConversationState = UIConversationStateEnum.Idle;
        _signalBus.Fire(new UICharacterConversationReturnSignal { ConversationReturnState = ConversationReturnStateEnum.ConversationMessagesDepleted });
    }

    private void OnBrokenOff()
    {
        if (ConversationState == UIConversationStateEnum.SelectOption) OnConversationOptionSelected(null);
        else BreakOff();
    }

    /// <summary>
    /// Ends the words early, since the player has pressed Escape, or has closed or used the explained window. Other features see a normal end.
    /// </summary>
    private void BreakOff()
    {
        _explained = null;
        _messages.Clear();
        NextMessage();
    }

    private void OnPanelClicked()
    {
        if (_time.Elapsed - _pressedAt < PanelTapCooldown) return;
        _pressedAt = _time.Elapsed;
        if (ConversationState != UIConversationStateEnum.Monologue)
        {
            if (IsActing) OnConversationOptionSelected(null);
            return;
        }

        if (IsActing)
        {
            BreakOff();
        }
        else if (!TryFinishLine())
        {
            NextMessage();
        }
    }

    private bool TryFinishLine()
    {
        if (!IsMidLine) return false;
        _voice.StopPlayback();
        _view.CompleteMessageText();
        return true;
    }

    /// <summary>A press anywhere goes on if something else holds the player. Otherwise it means a flight, during which they want to read the line.</summary>
    private void OnWorldClicked()
    {
        if (Object.Active && _input.IsBlocked) OnPanelClicked();
    }

    /// <param name="option">Index of the answer, or null if the player goes on without answering.</param>
    private void OnConversationOptionSelected(int? option)
    {
        if (ConversationState != UIConversationStateEnum.SelectOption) return;
        ConversationState = UIConversationStateEnum.Idle;
        _signalBus.Fire(new UICharacterConversationReturnSignal
        {
            ConversationReturnState = ConversationReturnStateEnum.ConversationOptionSelected,
            ConversationOptionSelected = option,
        });
    }

    private void EndConversation()
    {
        ConversationState = UIConversationStateEnum.None;
        _messages.Clear();
        Object.Active = false;
    }

    private void OnMuteButtonClicked()
    {
        var isMute = _preferences.GetInt(DialogueMute) == 0;
        _preferences.SetInt(DialogueMute, isMute ? 1 : 0);
        SetMuteState(isMute);
    }

    private void SetMuteState(bool isMute)
    {
        _muteImage.Sprite = new NamedSprite(isMute ? "silence" : "sound");
        _signalBus.Fire(new UICharacterConversationAudioSignal { IsMute = isMute });
    }
}
