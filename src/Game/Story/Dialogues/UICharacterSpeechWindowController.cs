/*
 * Drives the speech window from conversation signals: a monologue fills the message queue, a
 * question fills the option buttons, and an end clears everything and hides the window.
 * ConversationState decides which presses count. When the queue runs out or an answer is chosen,
 * the controller fires a return signal but stays visible until it is told to end or to show
 * something else. The view draws the text, and the voice component plays a clip for each line.
 */
namespace Quenvell.UI;

/// <summary>The guide's speech window. A press completes the current line or asks for the next one, and questions have buttons for the answers.</summary>
public sealed class UICharacterSpeechWindowController : SceneComponent
{
    private const string DialogueMute = "DialogueMute";

    [Content] private readonly Button _backgroundPanel = null!;
    [Content] private readonly Button _muteButton = null!;
    [Content] private readonly Image _muteImage = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly DevicePreferences _preferences = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly ILogger<UICharacterSpeechWindowController> _logger = null!;

    private readonly Queue<string> _messages = new();
    private UICharacterSpeechWindowView _view = null!;
    private UICharacterConversationAudioController _voice = null!;
    /// <summary>
    /// Negative infinity makes the first press pass the cooldown at whatever time it comes.
    /// </summary>
    private double _pressedAt = double.NegativeInfinity;

    /// <summary>Seconds after a press during which the panel ignores further presses.</summary>
    public float PanelTapCooldown { get; set; } = 0.3f;

    public UIConversationStateEnum ConversationState { get; private set; }

    protected override void Created()
    {
        _view = Object.Get<UICharacterSpeechWindowView>()!;
        _voice = Object.Get<UICharacterConversationAudioController>()!;
        _backgroundPanel.Clicked += OnPanelClicked;
        _muteButton.Clicked += OnMuteButtonClicked;
        _signalBus.Subscribe<UICharacterConversationSignal>(OnConversationSignal, Object.Lifetime);
        // The window starts hidden, and the subscription above is what lets a later signal show
        // it.
        Object.Active = false;
    }

    /// <summary>
    /// Sends the stored choice to the voice and the icon each time the window is enabled. A nonzero
    /// value means mute.
    /// </summary>
    protected override void Enabled() => SetMuteState(_preferences.GetInt(DialogueMute) != 0);

    private void OnConversationSignal(UICharacterConversationSignal signal)
    {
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

        // Lines are appended, so any that are still waiting from an earlier push are shown first.
        foreach (var message in messages) _messages.Enqueue(message);
        Show(UIConversationStateEnum.Monologue, UIConversationContentPanelTypeEnum.Monologue);
        NextMessage();
    }

    private void PushOptionSelect(string label, string[] options)
    {
        if (label.Length == 0) _logger.LogError("Conversation has no message to put in option select label.");
        else if (options.Length == 0) _logger.LogError("Conversation has no options to put in.");
        // Returns before the view is touched, so an incomplete question leaves the current content
        // and state as they were.
        if (label.Length == 0 || options.Length == 0) return;

        _view.UpdateOptionButtons(label, options, OnConversationOptionSelected);
        Show(UIConversationStateEnum.SelectOption, UIConversationContentPanelTypeEnum.OptionSelect);
        _voice.PlayRandomClip();
    }

    private void Show(UIConversationStateEnum state, UIConversationContentPanelTypeEnum panel)
    {
        ConversationState = state;
        _view.SetActiveContentPanelByType(panel);
        _view.Stand();
        Object.Active = true;
    }

    private void NextMessage()
    {
        if (_messages.TryDequeue(out var message))
        {
            _view.SetMessageText(message);
            _voice.PlayRandomClip();
            return;
        }

        // The state changes before the signal is fired, because a subscriber may start the next
        // monologue or end the conversation, and its state must not be overwritten afterwards.
        ConversationState = UIConversationStateEnum.Idle;
        _signalBus.Fire(new UICharacterConversationReturnSignal { ConversationReturnState = ConversationReturnStateEnum.ConversationMessagesDepleted });
    }

    private void OnPanelClicked()
    {
        // An ignored press doesn't restart the cooldown. With 0.3 seconds, after a press at 1.0
        // one at 1.2 is ignored, but one at 1.35 counts, since it is measured from 1.0.
        if (_time.Elapsed - _pressedAt < PanelTapCooldown) return;
        _pressedAt = _time.Elapsed;
        if (ConversationState != UIConversationStateEnum.Monologue) return;
        // A press on a finished line goes on to the next one. On an unfinished line it only stops
        // the voice and reveals the rest, so no text is skipped unseen.
        if (_view.IsMessageTextCompleted)
        {
            NextMessage();
            return;
        }

        _voice.StopPlayback();
        _view.CompleteMessageText();
    }

    private void OnConversationOptionSelected(int option)
    {
        // Leaving the SelectOption state at the first click makes further clicks do nothing, so a
        // question is answered once.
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
        // Lines not yet shown are dropped, or they would open the next conversation. No return
        // signal is fired here.
        _messages.Clear();
        _voice.StopPlayback();
        Object.Active = false;
    }

    private void OnMuteButtonClicked()
    {
        // The new state is the opposite of the stored one: a stored 0 gives mute and is saved as
        // 1.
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
