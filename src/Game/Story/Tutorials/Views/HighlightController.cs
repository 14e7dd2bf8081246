namespace Quenvell.UI;

/// <summary>Darkens the screen except for one element of a lesson, at which a hand points. <see cref="Judge"/> decides when the lesson goes on.</summary>
public sealed class HighlightController : WidgetComponent
{
    private const double SecondsOfPatience = 2;
    private const double SecondsToGlance = 0.5;
    private const double SecondsToDarken = 0.25;

    /// <summary>Delay for elements in a window, so that the player sees the window open before the hand points into it.</summary>
    private const double SecondsToOpen = 0.25;

    /// <summary>Too faint to be seen, although the mask already takes presses.</summary>
    private const float Unseen = 0.01f;

    /// <summary>Seconds until the lesson comes again.</summary>
    private const double RestWhenStuck = 30, RestWhenCovered = 25;

    /// <summary>
    /// Within this time a press beside a window may still be meant for what was there before, and a press on the world for the guide who has just held the
    /// player. It does nothing then. Buttons can be pressed at any time.
    /// </summary>
    private const double SecondsToAim = 1;

    /// <summary>Darkness over the world, which stays in sight.</summary>
    private const float Dusk = 0.6f;

    /// <summary>
    /// Darkness in a window that hides the world. The surroundings are dark already, and the rest of the window explains the highlighted part.
    /// </summary>
    private const float Shade = 0.35f;

    /// <summary>Darkness if the world is the best part of the lesson, also beside a window that leaves a part of it in sight.</summary>
    private const float Haze = 0.12f;

    [Content] private readonly HighlightMask _blackScreen = null!;

    [Service] private readonly UIManager _uiManager = null!;
    [Service] private readonly HighlightModel _highlight = null!;
    [Service] private readonly TutorialPostponement _postponement = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly ConversationInput _conversation = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly IHost _host = null!;

    private HighlightPresses _presses = null!;
    private PointingHand _hand = null!;
    private Colour _veil;
    private HighlightElementSignal _wanted = new();
    private LitElement? _lit;
    private double _seenAt;
    private double _heldAt = double.NegativeInfinity;

    private enum Outcome
    {
        Wait,
        Press,
        Close,
        Report,
        PassOver,

        /// <summary>The player has something else in mind. The lesson comes again later.</summary>
        Postpone,

        /// <summary>The element can't be pressed. The lesson comes again later.</summary>
        GiveUp,
        GiveWay,
    }

    private bool IsTimed => _wanted.HighlightTime > 0;

    private bool CanPay => _lit is not { CanBePaid: false };

    /// <summary>Whether this is the last button of the lesson and the player can't pay for it. Then it is skipped, since they know now where it is.</summary>
    private bool IsTooDear => _wanted.CanBeSkipped && !CanPay;

    /// <summary>Seconds to wait while the element can't be used. The time is short if the player only has to look at the element.</summary>
    private double Patience => IsTooDear || (IsTimed && _lit is null) ? SecondsToGlance : SecondsOfPatience;

    /// <summary>Whether the player is asked to press the element. They aren't if they can't pay for it.</summary>
    private bool WantsPress => !IsTooDear && (!IsTimed || (_wanted.PointHandVisibility && CanPay));

    /// <summary>Whether the player has had time to see the element. From then on they leave the lesson by any press beside it.</summary>
    private bool HasSeen => IsTimed || !(_time.Elapsed - _lit?.Since < SecondsToAim);

    /// <summary>Whether the player knows what a press beside the element does. Then it counts there, even if they haven't noticed the lesson yet.</summary>
    private bool AreAiming => HasSeen || (_lit is { IsInWindow: false } && _time.Elapsed - _heldAt >= SecondsToAim);

    /// <summary>Whether somebody still speaks while an element is only shown. The highlight then stays.</summary>
    private bool IsSpokenOf => IsTimed && _lit is { IsShown: true } && _conversation.IsTalking;

    /// <summary>Whether the player can do with the element what the lesson asks for.</summary>
    private bool IsReady => _lit is { IsShown: true } lit && (lit.Buttons.Count > 0 ? lit.Pressable is not null : IsTimed);

    private float Darkness => _windows.HidesWorld ? Shade : _windows.CoversWorld || _wanted.IsWorldBright ? Haze : Dusk;

    protected override void Created()
    {
        _presses = new HighlightPresses(new RawPresses(_host), _pointer, _windows, _time);
        _hand = Object.Get<PointingHand>()!;
        _veil = _blackScreen.Veil;
        Object.Active = false;
        _signalBus.Subscribe<HighlightElementSignal>(OnHighlightElementSignal, Object.Lifetime);
        _signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, Object.Lifetime);
    }

    protected override void Updated()
    {
        var now = _time.Elapsed;
        if (_lit is null && Find() is { } found) Light(found);
        if (IsReady || IsSpokenOf) _seenAt = now;
        _blackScreen.CatchesPointer = !AreAiming;
        _hand.IsShown = WantsPress;
        switch (Judge(now))
        {
            case Outcome.Wait when _presses.AreBeside(_lit?.Widget): _hand.Insist(); break;
            case Outcome.Press when _conversation.TryFinishLine(): break; // The player reads first what the button does.
            case Outcome.Press: Press(_lit?.Pressable); break;
            case Outcome.Close: Press(_lit?.CloseButton); break;
            case Outcome.Report: Report(); break;
            case Outcome.PassOver: End(isPressed: false); break;
            case Outcome.Postpone: Postpone(); break;
            case Outcome.GiveUp: GiveUp(RestWhenStuck); break;
            case Outcome.GiveWay: GiveUp(RestWhenCovered); break;
        }
    }

    /// <summary>The first rule that applies decides.</summary>
    private Outcome Judge(double now)
    {
        if (!IsTimed && (_lit is { Window.IsOpen: false } || _presses.IsPlayerLeaving(_lit, AreAiming, _blackScreen.Canvas!))) return Outcome.Postpone;
        if (!IsTimed && IsCovered(now)) return Outcome.GiveWay;
        if (_lit?.Widget.Get<GenericInGameUIButton>() is { IsWindowOpen: true }) return Outcome.Report; // Another press would close the button's window.
        if (_lit is { IsPutAway: true }) return IsTimed ? Outcome.PassOver : Outcome.Postpone;
        if (WantsPress && _lit?.Pressable is not null && _presses.AreFor(_lit)) return Outcome.Press;
        if (_presses.WereOn(_lit?.CloseButton)) return Outcome.Close;
        if (IsTimed && !IsSpokenOf && now - _lit?.Since >= _wanted.HighlightTime) return Outcome.PassOver;
        if (now - _seenAt < Patience) return Outcome.Wait;
        return IsTimed || _wanted.CanBeSkipped ? Outcome.PassOver : Outcome.GiveUp;
    }

    protected override void Destroyed() => Release();

    private void OnHighlightElementSignal(HighlightElementSignal signal)
    {
        SwitchOff();
        if (!signal.IsHighlighted) return;
        _wanted = signal;
        _seenAt = _time.Elapsed;
        _highlight.IsOn = true;
        _highlight.AskedAt = IsTimed ? null : _time.Elapsed;
        Object.Active = true;
        if (Find() is { } target) Light(target);
    }

    /// <summary>
    /// If the player ends a conversation by a press on the element that it is about, or on the close button of its window, the press counts for the button too.
    /// </summary>
    private void OnConversation(UICharacterConversationSignal signal)
    {
        if (signal is not { ModifyConversationState: ModifyConversationStateEnum.EndConversation, BlockInput: true }) return;
        _heldAt = _time.Elapsed;
        _presses.Remember();
    }

    private void Press(Button? button)
    {
        _presses.Forget();
        button?.Click();
    }

    /// <summary>Returns the element, even if it is still moving into the picture. Null if it isn't there.</summary>
    private Widget? Find()
    {
        var type = _wanted.UIElementToHighlight;
        if (type == UITypeEnum.None) return null;
        var target = _uiManager.GetUIReference(type) ?? _highlight.Markers.Find(marker => marker.UIType == type)?.Object;
        return target is Widget { ActiveInTree: true } widget ? widget : null;
    }

    private void Light(Widget target)
    {
        var lit = new LitElement(target, _time.Elapsed);
        _highlight.Target = target;
        _lit = lit;
        foreach (var button in lit.Buttons) button.Clicked += Report;
        Uncover(target);
        lit.Menu?.Reveal(target);
        _hand.Point(target, lit.Pressable ?? target, _wanted.HighlightPosition);
        _hand.IsShown = WantsPress;
        _blackScreen.Setting = lit.FindSetting();
        _blackScreen.Veil = _veil.WithAlpha(_veil.Alpha * Darkness);
        var canvas = Widget;
        _tweens.Value(Unseen, 1, SecondsToDarken, alpha => canvas.Alpha = alpha, lit.Lifetime).After(lit.IsInWindow ? SecondsToOpen : 0);
    }

    /// <summary>Closes windows that hide the target, or that lie over its own window and take the presses meant for it.</summary>
    private void Uncover(Widget target)
    {
        var own = target.GetInParents<Window>()?.Object;
        var place = target.ScreenBox.Centre;
        foreach (var window in _windows.Windows)
        {
            if (window is not { IsOpen: true, NeedsAnswer: false }) continue;
            var box = window.Widget.ScreenBox;
            var isInWay = own is null ? box.Meets(target.ScreenBox) : (box.Contains(place) || !window.IsPassing) && IsOver(own, window.Object);
            if (isInWay) _signalBus.Fire(WindowSignal.Close(window.WindowType));
        }
    }

    private static bool IsOver(SceneObject below, SceneObject window) =>
        below.Parent!.Children.SkipWhile(other => other != below).Skip(1).Contains(window);

    private void Report() => End(isPressed: true);

    private void End(bool isPressed)
    {
        SwitchOff();
        _signalBus.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight, IsPressed = isPressed });
    }

    /// <summary>Whether a window has opened over the element. Windows that were open before are closed by <see cref="Uncover"/>.</summary>
    private bool IsCovered(double now) => _windows.CoversWorld && _lit is { IsInWindow: false } lit && now - lit.Since >= SecondsOfPatience;

    private void Postpone()
    {
        var hasSeen = HasSeen;
        SwitchOff();
        _postponement.Decline(hasSeen);
    }

    private void GiveUp(double rest)
    {
        SwitchOff();
        _signalBus.Fire(new StopTutorialSignal { Rest = rest, KeepsWindows = true });
    }

    private void SwitchOff()
    {
        Release();
        _highlight.IsOn = false;
        _highlight.AskedAt = null;
        Object.Active = false;
    }

    /// <summary>Until another element is found, nothing is highlighted.</summary>
    private void Release()
    {
        foreach (var button in _lit?.Buttons ?? []) button.Clicked -= Report;
        _lit?.Lifetime.End();
        _presses.ForgetLeaving();
        _highlight.Target = null;
        _lit = null;
        _hand.Point(null, null, TutorialHighlightPositionEnum.TopRight);
        _blackScreen.Setting = null;
        Widget.Alpha = Unseen;
    }
}
