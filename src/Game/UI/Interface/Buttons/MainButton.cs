namespace Quenvell.UI;

/// <summary>
/// Chooses the button that Enter and Space press while the player has chosen none, and shows the key on the button that they press now. Each
/// <see cref="PressedByKeys"/> offers its button in every tick in which nothing covers it. Buttons that can be used come first, then <see cref="KeyTurnEnum"/>
/// decides, then the reading order.
/// </summary>
public sealed class MainButton(IHost host, CanvasPointer pointer, KeyPointer keys, KeySign sign, HighlightModel highlight, GameTime time)
    : IInitializable, ITickable
{
    /// <summary>Within this time, a second press spends what the first one has asked about.</summary>
    private const double SecondsToConfirm = 5;

    private PressedByKeys? _best;
    private int _rank;
    private bool _usesPad;
    private Widget? _asked;
    private double _askedUntil;

    /// <summary>The best of the buttons that were offered in the last tick, or null.</summary>
    public Button? Now { get; private set; }

    public void Initialize() => keys.MayPress = MayPress;

    public void Tick()
    {
        var (best, before) = (_best, Now);
        (Now, _best, _rank) = (best?.Widget, null, 0);
        if (Now != before && best?.Turn == KeyTurnEnum.First && keys.Within is null) keys.Leave();
        foreach (ref readonly var input in host.Events)
        {
            if (input is not { Kind: InputEventKind.KeyDown, Again: false }) continue;
            _usesPad = input.Key >= Key.PadSouth;
            var isLost = Now is null && !highlight.IsOn && keys is { Chosen: null, Within: not null };
            if (isLost && KeyPointer.IsConfirming(input.Key)) keys.ChooseFirst(); // As in the menu.
        }

        keys.Start = best?.IsBackground is true ? null : Now;
        var pressed = FindPressed();
        if (pressed != _asked) _asked = null;
        var isAgain = _asked is not null && time.Elapsed < _askedUntil;
        sign.Show(pressed is Button { IsInteractable: true } ? pressed : null, isKeyShown: !_usesPad, isAgain);
    }

    /// <summary>Returns what Space presses now, or null. While the player types, it is only a letter.</summary>
    private Widget? FindPressed()
    {
        if (pointer.Focus is not null) return null;
        if (highlight.IsOn) return highlight.AskedAt is null ? null : highlight.Target;
        return keys.Chosen ?? keys.Start;
    }

    public void Offer(PressedByKeys button)
    {
        var rank = button.Turn == KeyTurnEnum.Spare ? 1 : button.Widget.IsInteractable ? 2 + (int)button.Turn : 2;
        if (rank > _rank || (rank == _rank && IsBefore(button.Widget.ScreenBox, _best!.Widget.ScreenBox))) (_best, _rank) = (button, rank);
    }

    /// <summary>Whether a button comes before another one in reading order.</summary>
    private static bool IsBefore(in Box one, in Box other) => one.Bottom <= other.Y || (one.Y < other.Bottom && one.X < other.X);

    /// <summary>Returns whether a key may press the button. What costs something needs a second press, so that nobody spends by accident.</summary>
    public bool MayPress(Widget button)
    {
        if (button.Get<PressedByKeys>() is { } own ? !own.AsksFirst : button.Get<PriceButton>() is null) return true;
        var isSecond = button == _asked && time.Elapsed < _askedUntil;
        (_asked, _askedUntil) = (button, time.Elapsed + SecondsToConfirm);
        return isSecond;
    }
}
