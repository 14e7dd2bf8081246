namespace Quenvell.UI;

/// <summary>Tells what the player's presses mean while a lesson highlights an element.</summary>
internal sealed class HighlightPresses(RawPresses presses, CanvasPointer pointer, WindowsModel windows, GameTime time)
{
    /// <summary>Within this time a key may still be meant for what was there before.</summary>
    private const double SecondsToNotice = 0.3;

    /// <summary>Time from the end of a press until it has had its effect, which may be the press on another button.</summary>
    private const double SecondsToAct = 0.1;

    private (Vector2 Point, double At)? _last;
    private bool _isTurningAway;
    private double? _turnedAwayAt;

    /// <summary>Whether a mouse button was pressed anywhere else than on this widget.</summary>
    public bool AreBeside(Widget? widget) => presses.AreBeside(widget);

    /// <summary>Whether the player wants to press the element: with a key, or with the press that ended the conversation about it.</summary>
    public bool AreFor(LitElement lit) => CanConfirm(lit) ? presses.AreConfirming : WereOn(lit.Widget);

    /// <summary>Whether the press that has just ended a conversation was on this widget.</summary>
    public bool WereOn(Widget? widget) =>
        _last is { } press && time.Elapsed - press.At < SecondsToNotice && widget?.ScreenBox.Contains(press.Point) is true;

    /// <summary>Called at the end of a conversation.</summary>
    public void Remember() => _last = presses.LetGoAt is { } point ? (point, time.Elapsed) : null;

    public void Forget() => _last = null;

    /// <summary>
    /// Whether the player has turned to something else. A press on another button counts only after its effect, since it may use the element in another way, as
    /// the quest button does.
    /// </summary>
    /// <param name="areAiming">Whether a press beside the element counts.</param>
    /// <param name="mask">The canvas that darkens the screen. The guide's words are above it.</param>
    public bool IsPlayerLeaving(LitElement? lit, bool areAiming, Canvas mask)
    {
        if (CanConfirm(lit) && (windows.CoversWorld ? lit?.IsInWindow is true && presses.AreChoosing : presses.AreEscaping)) return true;
        if (!(time.Elapsed <= lit?.Since) && AreForOther(lit))
        {
            if (pointer.Hovered is null && areAiming) return true;
            _isTurningAway |= pointer.Hovered?.Canvas?.Order < mask.Order;
        }

        if (_isTurningAway && presses.LetGoAt is not null) _turnedAwayAt ??= time.Elapsed;
        return time.Elapsed - _turnedAwayAt >= SecondsToAct;
    }

    /// <summary>Called when the highlight ends.</summary>
    public void ForgetLeaving() => (_isTurningAway, _turnedAwayAt) = (false, null);

    /// <summary>In the window or on the billboard of the element only another button counts, since a press beside the buttons is a miss there.</summary>
    private bool AreForOther(LitElement? lit)
    {
        if (!presses.AreBeside(lit?.Widget)) return false;
        var isOnButton = pointer.Hovered is Button { IsInteractable: true } other && lit?.IsNextTo(other) is true;
        return isOnButton || (lit?.IsInWindow is not true && presses.AreBeside(lit?.Sign ?? lit?.Widget));
    }

    private bool CanConfirm(LitElement? lit) => time.Elapsed - lit?.Since >= SecondsToNotice;
}
