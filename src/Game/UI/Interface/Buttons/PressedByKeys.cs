namespace Quenvell.UI;

/// <summary>
/// Lets Enter, Space and the gamepad press its button, and Escape if the button leads back or closes something. Buttons in a window, on a card or in the HUD
/// only react while nothing covers them and nobody is talking, and during a transmission only its own buttons do.
/// </summary>
public sealed class PressedByKeys : WidgetComponent<Button>
{
    public const string UsualQuestion = "Press again";

    [Service] private readonly IHost _host = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly KeyPointer _keys = null!;
    [Service] private readonly MainButton _main = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly HighlightModel _highlight = null!;
    [Service] private readonly ConversationInput _conversation = null!;
    [Service] private readonly GameTime _time = null!;

    private Window? _window;
    private SceneObject? _flag;
    private bool _isInWorld; // On a card or in the HUD.
    private bool _isInTransmission;
    private bool _wasClosed;

    /// <summary>Whether Escape presses the button instead of closing the window.</summary>
    public bool IsBack { get; set; }

    /// <summary>Whether Escape also presses the button.</summary>
    public bool TakesEscape { get; set; }

    /// <summary>
    /// Whether the first press only asks, also with the mouse, because the button ends something for good. What the current mission asks for needs only one
    /// press.
    /// </summary>
    public bool AsksFirst { get => (field || (AsksIfDear && ButtonCosts.AreDear(Object))) && !IsFlagged; set; }

    /// <summary>Whether the first press only asks while the player would miss what the button costs.</summary>
    public bool AsksIfDear { get; set; }

    /// <summary>Whether the first press of a key only asks. A press with the mouse counts, since the player has aimed at the button.</summary>
    public bool AsksKeys { get; set; }

    /// <summary>What the first press asks.</summary>
    public string Question { get; set; } = UsualQuestion;

    /// <summary>A few words under the question. If null, they name what the button takes most.</summary>
    public string? Warning { get; set; }

    /// <summary>When the keys press the button. A button with a golden flag comes first.</summary>
    public KeyTurnEnum Turn { get => IsFlagged ? KeyTurnEnum.First : field; set; } = KeyTurnEnum.Usual;

    /// <summary>Whether the button lies behind something else, so that it has no room for the sign of its key.</summary>
    public bool IsBackground { get; set; }

    /// <summary>What Escape does instead of pressing the button. Null if Escape means the same as the button.</summary>
    public Action? Escaped { get; set; }

    /// <summary>Whether the keys are ignored, because another answer is better at the moment. A button with a golden flag is never off.</summary>
    public bool IsOff { get => field && !IsFlagged; set; }

    private bool TakesKeys => Widget.IsInteractable && !IsOff && !IsCovered && !_pointer.TakesKeys;

    private bool IsFlagged => _flag is { Active: true };

    /// <summary>The game is paused during a transmission.</summary>
    private bool IsCovered =>
        _highlight.IsOn || (_time.IsPaused && !_isInTransmission) || (_window is not null ? IsWindowCovered : _isInWorld && IsWorldCovered);

    private bool IsWindowCovered => _conversation.IsTalking || (_windows.Top is { } top && top != _window);

    private bool IsWorldCovered => !_keys.IsOn || _keys.Within is not null || _pointer.FindPressed(Widget.ScreenBox.Centre) != Widget;

    protected override void Created()
    {
        _window = Object.GetInParents<Window>();
        if (IsBack) _window?.Back = Widget;
        Widget.MayClick = () => _main.MayPress(Widget);
        _flag = (Object.GetInChildren<NextStepMark>() ?? Object.GetInParents<ChoiceCard>()?.Object.GetInChildren<NextStepMark>())?.Object;
        _isInTransmission = Object.GetInParents<AdPlaceholderController>() is not null;
        _isInWorld = Object.Get<GenericInGameUIButton>() is not null || Object.GetInParents<BillboardDiegetic>() is not null;
    }

    /// <summary>Called when the player presses this key and the button has its turn.</summary>
    internal void Press(Key key)
    {
        if (TakesKeys && (!AsksKeys || _main.IsSecondPress(Widget)) && !_keys.TryPress(Widget, key) && _main.MayPress(Widget)) Widget.Click();
    }

    protected override void Updated()
    {
        // A key that has just closed a window must not press this button too.
        if (!_wasClosed && (IsBack || TakesEscape) && _host.FindKey(KeyPointer.IsLeaving) is not null && TakesKeys) (Escaped ?? Widget.Click)();
        _wasClosed = IsBack ? _windows.CoversWorld : IsOff || IsCovered;
        if (!IsBack && !_wasClosed && Widget.IsInteractable && KeyPointer.IsInSight(Widget)) _main.Offer(this);
    }
}
