namespace Quenvell.UI;

/// <summary>
/// Chooses the button that Enter and Space press while the player has chosen none, presses it, and shows the key on the button that they press now. Each
/// <see cref="PressedByKeys"/> offers its button in every tick in which the player can use it. <see cref="KeyTurnEnum"/> decides between them, then the
/// reading order.
/// </summary>
public sealed class MainButton(
    IHost host, CanvasPointer pointer, KeyPointer keys, KeySign sign, HighlightModel highlight, ConversationInput conversation, GameTime time)
    : ITickable
{
    /// <summary>
    /// The keys press a <see cref="KeyTurnEnum.Spare"/> button only after this time without another one and without a press. A player who presses again and
    /// again would otherwise close the window by surprise.
    /// </summary>
    private const double SecondsOfCalm = 1;

    /// <summary>A press so soon after the sign has moved is still meant for the button that had it before.</summary>
    private const double SecondsToNotice = 0.3;

    private readonly List<PressedByKeys> _offered = [];
    private PressedByKeys? _best;
    private double _busyAt;
    private double _actedAt;
    private double _readyAt;

    /// <summary>The best of the buttons that were offered in the last tick, or null.</summary>
    public Button? Now { get; private set; }

    /// <summary>What Enter and Space press in fact: what the player has chosen, what a lesson highlights, or else <see cref="Now"/>.</summary>
    public Widget? Pressed { get; private set; }

    /// <summary>The button that spends something at the next press, because the player has just pressed it. Null after they have done anything else.</summary>
    public Widget? Asked { get; private set; }

    /// <summary>The answer that the keys give while somebody waits for one. Otherwise null.</summary>
    public Button? Answer { get; set; }

    /// <summary>Whether the player has pressed a key, not a button of the gamepad.</summary>
    public bool UsesKeyboard { get; private set; }

    public void Tick()
    {
        var (best, before) = (FindBest(), Now);
        var other = best is null ? null : _offered.Find(best, static (button, best) => button != best && button.Turn == best.Turn);
        if (best != _best) NoteChange(isSigned: best is not { IsBackground: true });
        _best = best;
        _offered.Clear();
        if (best is { Turn: not KeyTurnEnum.Spare }) _busyAt = time.Elapsed;
        Now = IsReady(best) ? best?.Widget : null;
        if (Now != before && best?.Turn == KeyTurnEnum.First && keys.Within is null) keys.Leave();
        foreach (ref readonly var input in host.Events) Note(input, isLost: best is null);
        keys.Start = best?.IsBackground is true ? null : Now;
        Pressed = FindPressed();
        if (Asked != Pressed && Asked != pointer.Hovered) Asked = null;
        if (Now is not null && host.FindKey(KeyPointer.IsConfirming) is { } key) best!.Press(key);
        ShowSign(best, other);
    }

    /// <summary>Called in every tick in which the player can use the button.</summary>
    public void Offer(PressedByKeys button) => _offered.Add(button);

    private PressedByKeys? FindBest()
    {
        PressedByKeys? best = null;
        foreach (var button in _offered)
            if (best is null || button.Turn > best.Turn || (button.Turn == best.Turn && IsBefore(button.Widget, best.Widget))) best = button;

        return best;
    }

    /// <summary>Whether the keys press this button already. The time stands still during a transmission, so nothing rests then.</summary>
    private bool IsReady(PressedByKeys? best) =>
        (time.Elapsed >= _readyAt || time.IsPaused) && (best is not { Turn: KeyTurnEnum.Spare } || time.Elapsed >= _busyAt + SecondsOfCalm);

    /// <summary>Shows the key on the button that it presses, and arrows beside it if there are other buttons of the same rank.</summary>
    private void ShowSign(PressedByKeys? best, PressedByKeys? other)
    {
        var isChoice = Answer is not null || (other is not null && keys.TakesArrows);
        var isRow = Answer is not null || (other is not null && AreSideBySide(best!.Widget.ScreenBox, other.Widget.ScreenBox));
        sign.Show(UsesKeyboard && Pressed is Button { IsInteractable: true, ActiveInTree: true } button ? button : null, isChoice, isRow);
    }

    /// <summary>
    /// Keeps late presses from another button. If a button has gone without any act of the player, or nothing shows what the keys press now, they may notice
    /// that late, so the keys rest longer.
    /// </summary>
    private void NoteChange(bool isSigned)
    {
        if (_best is null) return;
        var isGone = !_offered.Contains(_best) && time.Elapsed >= _actedAt + SecondsOfCalm;
        _readyAt = Math.Max(_readyAt, time.Elapsed + (isGone || !isSigned ? SecondsOfCalm : SecondsToNotice));
    }

    /// <summary>The sign of the key is only for players who use the keyboard.</summary>
    /// <param name="isLost">Whether no button is offered, as in the menu.</param>
    private void Note(in InputEvent input, bool isLost)
    {
        if (input.Kind is InputEventKind.PointerDown or InputEventKind.KeyDown) _actedAt = time.Elapsed;
        if (input.Kind == InputEventKind.PointerDown && Asked != pointer.Hovered) Asked = null;
        if (input is not { Kind: InputEventKind.KeyDown, Again: false }) return;
        UsesKeyboard = input.Key < Key.PadSouth;
        if (!KeyPointer.IsConfirming(input.Key)) Asked = null;
        else if (isLost && !highlight.IsOn && keys is { Chosen: null, Within: not null }) keys.ChooseFirst();
        else _busyAt = time.Elapsed;
    }

    /// <summary>Returns what Space presses now, or null. While the player types, it is only a letter.</summary>
    private Widget? FindPressed()
    {
        if (pointer.Focus is not null) return null;
        if (Answer is not null) return Answer;
        if (highlight.IsOn) return conversation.IsTalking ? null : highlight.Target;
        return keys.Chosen ?? keys.Start;
    }

    /// <summary>Whether a button comes before another one in reading order. Those that the edge of a list cuts off come last.</summary>
    private static bool IsBefore(Widget button, Widget than)
    {
        var isWhole = KeyPointer.IsWhole(button);
        if (isWhole != KeyPointer.IsWhole(than)) return isWhole;
        var (one, other) = (button.ScreenBox, than.ScreenBox);
        return one.Bottom <= other.Y || (AreSideBySide(one, other) && one.X < other.X);
    }

    private static bool AreSideBySide(in Box one, in Box other) => one.Y < other.Bottom && other.Y < one.Bottom;

    /// <summary>
    /// Returns whether a press counts, by a key or by the mouse. What costs much or ends something for good needs a second press, so that it never happens by
    /// accident.
    /// </summary>
    public bool MayPress(Widget button) =>
        (button.Get<PressedByKeys>() is { } own ? !own.AsksFirst : button.Get<PriceButton>() is null) || IsSecondPress(button);

    /// <summary>Returns whether the player has just been asked to press this button again. Otherwise asks them.</summary>
    public bool IsSecondPress(Widget button)
    {
        var isSecond = button == Asked;
        if (!isSecond && pointer.IsSecondPress) return false; // The first half of a double press has just done something else with this button.
        Asked = isSecond ? null : button;
        return isSecond;
    }
}
