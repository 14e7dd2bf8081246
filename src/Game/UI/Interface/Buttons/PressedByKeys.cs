namespace Quenvell.UI;

/// <summary>
/// Lets Enter, Space and the gamepad press its button, and Escape if the button leads back or closes something. Buttons in a window only react while nothing
/// covers the window, no transmission is running and nobody is talking.
/// </summary>
public sealed class PressedByKeys : WidgetComponent<Button>
{
    private IHost _host = null!;
    private CanvasPointer _pointer = null!;
    private WindowsModel _windows = null!;
    private HighlightModel _highlight = null!;
    private ConversationInput _conversation = null!;
    private GameTime _time = null!;
    private bool _wasCovered;

    public bool IsBack { get; set; }

    /// <summary>Whether Escape also presses the button.</summary>
    public bool TakesEscape { get; set; }

    /// <summary>What Escape does instead of pressing the button. Null if Escape means the same as the button.</summary>
    public Action? Escaped { get; set; }

    /// <summary>Whether the keys are ignored, because another answer is better at the moment.</summary>
    public bool IsOff { get; set; }

    private bool IsCovered => _highlight.IsOn
        || (Object.GetInParents<Window>() is { } window
            && (_time.IsPaused || _conversation.IsListening || (_windows.Top is { } top && top != window)));

    public void Init(IHost host, CanvasPointer pointer, WindowsModel windows, HighlightModel highlight, ConversationInput conversation, GameTime time) =>
        (_host, _pointer, _windows, _highlight, _conversation, _time) = (host, pointer, windows, highlight, conversation, time);

    protected override void Updated()
    {
        // A key that has just closed a window must not press this button too.
        if (!_wasCovered) PressIfAsked(Widget);
        _wasCovered = IsBack ? _windows.CoversWorld : IsCovered;
    }

    private void PressIfAsked(Button button)
    {
        if (IsOff || _pointer.TakesKeys || !button.IsInteractable) return;
        foreach (ref readonly var input in _host.Events)
        {
            if (input is not { Kind: InputEventKind.KeyDown, Again: false } || !Means(input.Key)) continue;
            if (IsCovered) return;
            if (Escaped is not null && IsLeaving(input.Key)) Escaped();
            else button.Click();
            return;
        }
    }

    private static bool IsLeaving(Key key) => key is Key.Escape or Key.PadEast;

    private bool Means(Key key) => IsLeaving(key) ? IsBack || TakesEscape : !IsBack && KeyPointer.IsConfirming(key);
}
