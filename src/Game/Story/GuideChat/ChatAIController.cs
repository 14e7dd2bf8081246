/*
 * Connects the chat window to ChatAIModel, which keeps the conversation while the window is
 * closed. Enabled resets the timers, then Updated polls the model: it opens the conversation after
 * a short delay and redraws once the model's change counter differs from the one last drawn.
 * Questions go out through AskTyped, and answers come back only by way of that counter.
 */
namespace Quenvell.UI;

/// <summary>The window with the chat and the guide's portrait.</summary>
public sealed class ChatAIController : SceneComponent
{
    private const string Thinking = "...";
    private const float SecondsPerLetter = 0.05f;

    [Content] private readonly Label _note = null!;
    [Content] private readonly ScrollView _conversation = null!;
    [Content] private readonly ItemList _bubbles = null!;
    [Content] private readonly TextField _promptInputField = null!;
    [Content] private readonly Button _submitPromptButton = null!;
    [Content] private readonly Button _clearConversationButton = null!;
    [Content] private readonly GuidePortrait _guide = null!;

    [Service] private readonly ChatAIModel _model = null!;
    [Service] private readonly ChatAIConfigurationSO _configuration = null!;
    [Service] private readonly IChatCompletionClient _service = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private float _secondsToOpen;
    private float _secondsToTalk;
    /// <summary>
    /// The model's change count at the last drawing. Enabled sets it to -1, which differs from the
    /// count, so the next update draws.
    /// </summary>
    private int _shown;
    /// <summary>
    /// The label's own text, kept because Enabled may replace it.
    /// </summary>
    private string _onlineNote = "";

    protected override void Created()
    {
        _onlineNote = _note.Text;
        _promptInputField.Limit = _configuration.PromptSetup.MaxPromptLengthCharacters;
        _promptInputField.Submitted += _ => AskTyped();
        _submitPromptButton.Clicked += AskTyped;
        _clearConversationButton.Clicked += _model.Clear;
    }

    protected override void Enabled()
    {
        _secondsToOpen = _configuration.ChatReloadDelayTimeSeconds;
        _secondsToTalk = 0;
        _shown = -1;
        _signalBus.Subscribe<InternetConnectionLostSignal>(OnInternetConnectionLost, WhileEnabled);
        _note.Text = _service.IsSetUp ? _onlineNote : "Offline: he answers from his notes";
        _pointer.Focus = _promptInputField;
    }

    protected override void Updated()
    {
        // Checking before subtracting lets Open run once per enabling: 0.05 s with frames of 0.02
        // s ends in the third. The configured delay must be above 0, or Open isn't called.
        if (_secondsToOpen > 0 && (_secondsToOpen -= _time.Delta) <= 0) _model.Open();
        _secondsToTalk -= _time.Delta;
        _guide.IsTalking = _secondsToTalk > 0;
        _guide.IsThinking = _model.State == ChatAIStateEnum.Process;
        if (_shown != _model.Changes) Show();
    }

    private void AskTyped()
    {
        _pointer.Focus = _promptInputField;
        // A refused question stays in the field.
        if (_model.Ask(_promptInputField.Text)) _promptInputField.Text = "";
    }

    private void Show()
    {
        var isThinking = _model.State == ChatAIStateEnum.Process;
        // An answer that the model already held when the window was enabled starts no talking, as
        // _shown is still -1. Otherwise 40 letters give 2 seconds.
        if (_shown >= 0 && !isThinking && _model.Bubbles is [.., { IsPlayer: false } answer]) _secondsToTalk = answer.Text.Length * SecondsPerLetter;
        _shown = _model.Changes;
        // A copy, so that the thinking bubble stays out of the model's conversation.
        List<ChatBubble> bubbles = [.. _model.Bubbles];
        if (isThinking) bubbles.Add(new ChatBubble(Thinking, IsPlayer: false));
        _bubbles.Show<SpeechBubble, ChatBubble>(bubbles, static (bubble, said) => bubble.Show(said.Text, said.IsPlayer));
        if (_bubbles.Rows.LastOrDefault() is Widget last) _conversation.ScrollTo(last);
        _promptInputField.Interactable = _submitPromptButton.Interactable = _clearConversationButton.Interactable = !isThinking;
    }

    /// <summary>Closes the window if there is a chat service. Without one the guide answers from the notes and needs no network.</summary>
    private void OnInternetConnectionLost()
    {
        if (_service.IsSetUp) _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.ChatAIWindow));
    }
}
