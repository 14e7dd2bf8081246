namespace Quenvell.UI;

/// <summary>
/// Darkens the screen but for one element of a lesson, which a hand points at, and says when the lesson can go on. <see cref="Judge"/> has the rules.
/// </summary>
public sealed class HighlightController : SceneComponent
{
    private const double SecondsOfPatience = 2;
    private const double SecondsToGlance = 0.5;
    private const double SecondsToDarken = 0.25;

    /// <summary>A window that has just opened comes first, and then the hand that points into it.</summary>
    private const double SecondsToOpen = 0.25;

    /// <summary>Nothing to be seen, but it takes presses already.</summary>
    private const float Unseen = 0.01f;

    /// <summary>Until a lesson comes again.</summary>
    private const double RestWhenStuck = 30, RestWhenCovered = 25;

    /// <summary>Until then a key may still be meant for what came before.</summary>
    private const double SecondsToNotice = 0.3;

    /// <summary>Until then a press beside it is still meant for what was there before, such as a window.</summary>
    private const double SecondsToAim = 1.5;

    /// <summary>The world stays in sight.</summary>
    private const float Dusk = 0.6f;

    /// <summary>Behind an open window it is dark already, and its rest tells what the lit part is for.</summary>
    private const float Shade = 0.35f;

    /// <summary>What a window lets him see beside it is the finest part of the lesson.</summary>
    private const float Haze = 0.12f;

    [Content] private readonly HighlightMask _blackScreen = null!;

    private UIManager _uiManager = null!;
    private HighlightModel _model = null!;
    private TutorialPostponement _postponement = null!;
    private WindowsModel _windows = null!;
    private ConversationInput _conversation = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private GameTime _time = null!;
    private RawPresses _presses = null!;
    private PointingHand _hand = null!;
    private Colour _veil;
    private HighlightElementSignal _wanted = new();
    private LitElement? _lit;
    private double _seenAt;
    private (Vector2 Point, double At)? _lastPress;

    /// <summary>What comes of what is lit.</summary>
    private enum Outcome
    {
        Wait,
        Press,
        Report,
        PassOver,

        /// <summary>The player has something else in mind. The lesson comes again.</summary>
        Postpone,

        /// <summary>It can't be pressed. The lesson comes again.</summary>
        GiveUp,
        GiveWay,
    }

    private bool IsTimed => _wanted.HighlightTime > 0;

    private bool CanPay => _lit is not { CanBePaid: false };

    /// <summary>The last button of a lesson, and the player can't pay it: he has heard of it, and finds it again.</summary>
    private bool IsTooDear => _wanted.CanBeSkipped && !CanPay;

    /// <summary>Nobody is held up for long by what he only has to look at.</summary>
    private double Patience => IsTooDear || (IsTimed && _lit is null) ? SecondsToGlance : SecondsOfPatience;

    /// <summary>Nobody is to press a price that he can't pay.</summary>
    private bool WantsPress => !IsTooDear && (!IsTimed || (_wanted.PointHandVisibility && CanPay));

    /// <summary>
    /// In a window that he has opened himself, and on the sign that the lit button belongs to, a press beside it is only a miss. That window he can close.
    /// </summary>
    private bool MayLeave => _wanted.CanWait && !_windows.CoversWorld && !(_time.Elapsed - _lit?.Since < SecondsToAim);

    /// <summary>What is only shown stays for so long.</summary>
    private bool IsSpokenOf => IsTimed && _lit is { IsShown: true } && _conversation.IsTalking;

    /// <summary>The player can do with it what he is to do.</summary>
    private bool IsReady => _lit is { IsShown: true } lit && (lit.Buttons.Count > 0 ? lit.Pressable is not null : IsTimed);

    private float Darkness => _windows.CoversWorld ? _windows.HidesWorld ? Shade : Haze : Dusk;

    internal void Init(
        UIManager uiManager, HighlightModel model, TutorialPostponement postponement, WindowsModel windows, ConversationInput conversation,
        SignalBus signalBus, Tweens tweens, GameTime time, IHost host)
    {
        (_uiManager, _model, _postponement, _windows, _conversation) = (uiManager, model, postponement, windows, conversation);
        (_signalBus, _tweens, _time, _presses) = (signalBus, tweens, time, new RawPresses(host));
    }

    protected override void Created()
    {
        (_hand, _veil) = (Object.Get<PointingHand>()!, _blackScreen.Veil);
        Object.Active = false;
        _signalBus.Subscribe<HighlightElementSignal>(OnHighlightElementSignal, Object.Lifetime);
        _signalBus.Subscribe<UICharacterConversationSignal>(OnConversation, Object.Lifetime);
    }

    protected override void Updated()
    {
        var now = _time.Elapsed;
        if (_lit is null && Find() is { } found) Light(found);
        if (IsReady || IsSpokenOf) _seenAt = now;
        _blackScreen.Guarded = MayLeave ? _lit?.Sign : null;
        _blackScreen.CatchesPointer = !MayLeave || _blackScreen.Guarded is not null;
        _hand.IsShown = WantsPress;
        switch (Judge(now))
        {
            case Outcome.Press: Press(); break;
            case Outcome.Report: Report(); break;
            case Outcome.PassOver: End(isPressed: false); break;
            case Outcome.Postpone: Postpone(); break;
            case Outcome.GiveUp: GiveUp(RestWhenStuck); break;
            case Outcome.GiveWay: GiveUp(RestWhenCovered); break;
        }
    }

    /// <summary>The first rule that holds decides.</summary>
    private Outcome Judge(double now)
    {
        if (_model.MayClose && _lit is { Window.IsOpen: false }) return Outcome.Postpone;
        if (MayLeave && _presses.AreForOther(_lit?.Sign ?? _lit?.Widget)) return Outcome.Postpone;
        if (!MayLeave && _wanted.CanWait && IsCovered(now)) return Outcome.GiveWay;
        if (_lit?.Widget.Get<GenericInGameUIButton>() is { IsWindowOpen: true }) return Outcome.Report; // Another press would close its window.
        if (WantsPress && _lit?.Pressable is not null && (CanConfirm(now) ? _presses.AreConfirming : WasPressed(now))) return Outcome.Press;
        if (IsTimed && !IsSpokenOf && now - _lit?.Since >= _wanted.HighlightTime) return Outcome.PassOver;
        if (now - _seenAt < Patience) return Outcome.Wait;
        return IsTimed || _wanted.CanBeSkipped ? Outcome.PassOver : Outcome.GiveUp;
    }

    protected override void Destroyed() => Release();

    private void OnHighlightElementSignal(HighlightElementSignal signal)
    {
        SwitchOff();
        if (!signal.IsHighlighted) return;
        (_wanted, _seenAt) = (signal, _time.Elapsed);
        (_model.IsOn, _model.AskedAt, Object.Active) = (true, IsTimed ? null : _time.Elapsed, true);
        if (Find() is { } target) Light(target);
    }

    /// <summary>Who sends a speaker that held him away with a press on what he speaks of has pressed that too.</summary>
    private void OnConversation(UICharacterConversationSignal signal)
    {
        if (signal is not { ModifyConversationState: ModifyConversationStateEnum.EndConversation, BlockInput: true }) return;
        _lastPress = _presses.LetGoAt is { } point ? (point, _time.Elapsed) : null;
    }

    private bool CanConfirm(double now) => now - _lit?.Since >= SecondsToNotice;

    private bool WasPressed(double now) =>
        _lastPress is { } press && now - press.At < SecondsToNotice && _lit?.Widget.ScreenBox.Contains(press.Point) is true;

    private void Press()
    {
        if (_lit?.Pressable is not { } button) return;
        _lastPress = null;
        button.Click();
    }

    /// <summary>It may still be on its way into the picture.</summary>
    private Widget? Find()
    {
        var type = _wanted.UIElementToHighlight;
        if (type == UITypeEnum.None) return null;
        var target = _uiManager.GetUIReference(type) ?? _model.Markers.Find(marker => marker.UIType == type)?.Object;
        return target is Widget { ActiveInTree: true } widget ? widget : null;
    }

    private void Light(Widget target)
    {
        var lit = new LitElement(target, _time.Elapsed);
        (_model.Target, _model.MayClose, _lit) = (target, _wanted.CanClose && lit.IsInWindow, lit);
        foreach (var button in lit.Buttons) button.Clicked += Report;
        Uncover(target);
        target.GetInParents<HudMenu>()?.Reveal(target);
        _hand.Point(target, _wanted.HighlightPosition);
        _hand.IsShown = WantsPress;
        (_blackScreen.Setting, _blackScreen.Exit) = (lit.FindSetting(), _model.MayClose ? lit.CloseButton : null);
        _blackScreen.Veil = _veil.WithAlpha(_veil.Alpha * Darkness);
        var canvas = (Widget)Object;
        _tweens.Value(Unseen, 1, SecondsToDarken, alpha => canvas.Alpha = alpha, lit.Lifetime).After(lit.IsInWindow ? SecondsToOpen : 0);
    }

    /// <summary>A window over it would hide it, and one over its own window keeps the presses that are meant for it.</summary>
    private void Uncover(Widget target)
    {
        var own = target.GetInParents<Window>()?.Object;
        var place = target.ScreenBox.Centre;
        foreach (var window in _windows.Windows)
        {
            if (window is not { IsOpen: true, NeedsAnswer: false }) continue;
            var box = ((Widget)window.Object).ScreenBox;
            var isInWay = own is null ? box.Meets(target.ScreenBox) : (box.Contains(place) || !window.IsPassing) && IsOver(own, window.Object);
            if (isInWay) _signalBus.Fire(new WindowSignal { WindowType = window.WindowType });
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

    /// <summary>By a window that came later: those of before are closed first.</summary>
    private bool IsCovered(double now) => _lit is { IsInWindow: false } lit && now - lit.Since >= SecondsOfPatience;

    private void Postpone()
    {
        SwitchOff();
        _postponement.Decline();
    }

    private void GiveUp(double rest)
    {
        SwitchOff();
        _signalBus.Fire(new StopTutorialSignal { Rest = rest });
    }

    private void SwitchOff()
    {
        Release();
        (_model.IsOn, _model.AskedAt, Object.Active) = (false, null, false);
    }

    /// <summary>Nothing is lit until something is found, but nothing else can be pressed either.</summary>
    private void Release()
    {
        foreach (var button in _lit?.Buttons ?? []) button.Clicked -= Report;
        _lit?.Lifetime.End();
        (_model.Target, _model.MayClose, _lit) = (null, false, null);
        _hand.Point(null, TutorialHighlightPositionEnum.TopRight);
        (_blackScreen.Setting, _blackScreen.Exit, ((Widget)Object).Alpha) = (null, null, Unseen);
    }
}
