namespace Quenvell.UI;

/// <summary>
/// Darkens the screen except for one element, at which a hand points, and reports when the element is pressed or its time is over. Nothing else can be pressed
/// meanwhile. An element that can't be used is passed over if the player only has to look at it. Otherwise the lesson ends and comes again later.
/// </summary>
public sealed class HighlightController : WidgetComponent
{
    private const double SecondsOfPatience = 2;
    private const double SecondsToDarken = 0.25;

    /// <summary>Seconds until a lesson comes again whose element couldn't be pressed.</summary>
    private const double SecondsToRest = 30;

    /// <summary>The surroundings of a window are dark already, and the rest of the window explains the highlighted part.</summary>
    private const float DarknessInWindows = 0.6f;

    [Content] private readonly HighlightMask _blackScreen = null!;

    [Service] private readonly UIManager _uiManager = null!;
    [Service] private readonly HighlightModel _highlight = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly GameTime _time = null!;

    private PointingHand _hand = null!;
    private Colour _veil;
    private HighlightElementSignal _wanted = new();
    private Lifetime _lit = new();
    private Widget? _target;
    private List<Button> _buttons = [];
    private double _litAt;
    private double _seenAt;

    private bool IsTimed => _wanted.HighlightTime > 0;

    private bool CanBeUsed =>
        _buttons.Count > 0 ? _buttons.Find(_pointer, static (button, pointer) => pointer.Reaches(button)) is not null : IsTimed;

    protected override void Created()
    {
        _hand = Object.Get<PointingHand>()!;
        _veil = _blackScreen.Veil;
        Object.Active = false;
        _signalBus.Subscribe<HighlightElementSignal>(OnHighlightElementSignal, Object.Lifetime);
    }

    protected override void Updated()
    {
        var now = _time.Elapsed;
        if (_target is null && Find() is { } found) Light(found);
        if (_target is { ActiveInTree: true } && CanBeUsed) _seenAt = now;
        if (_target is not null && IsTimed && now - _litAt >= _wanted.HighlightTime) Report();
        else if (now - _seenAt < SecondsOfPatience) return;
        else if (IsTimed || _wanted.CanBeSkipped) Report();
        else GiveUp();
    }

    protected override void Destroyed() => Release();

    private void OnHighlightElementSignal(HighlightElementSignal signal)
    {
        SwitchOff();
        if (!signal.IsHighlighted) return;
        _wanted = signal;
        _seenAt = _time.Elapsed;
        _highlight.IsOn = true;
        Object.Active = true;
        if (Find() is { } target) Light(target);
    }

    /// <summary>
    /// Returns the element, even if it is still moving into the picture. Of several marked ones, such as the rows of a list, the first that can be pressed
    /// counts. Null if there is none.
    /// </summary>
    private Widget? Find()
    {
        var type = _wanted.UIElementToHighlight;
        if (type == UITypeEnum.None) return null;
        if (_uiManager.GetUIReference(type) is { } part) return part is Widget { ActiveInTree: true } shown ? shown : null;
        var marked = _highlight.Markers.Where(marker => marker.UIType == type).Select(static marker => marker.Object).OfType<Widget>().ToList();
        return marked.Find(static widget => LitElement.FindChoices(widget).Exists(static button => button.IsInteractable)) ?? marked.FirstOrDefault();
    }

    private void Light(Widget target)
    {
        _highlight.Target = _target = target;
        _buttons = LitElement.FindChoices(target);
        _litAt = _time.Elapsed;
        _lit = new Lifetime();
        foreach (var button in _buttons) button.Clicked += Report;
        Uncover(target);
        _blackScreen.Target = target;
        if (!IsTimed || _wanted.PointHandVisibility)
        {
            _hand.Point(
                _buttons.Find(static button => button.IsInteractable) ?? target, IsTimed ? TutorialHighlightPositionEnum.TopRight : _wanted.HighlightPosition);
        }

        var darkness = _veil.Alpha * (_windows.HidesWorld ? DarknessInWindows : 1);
        _tweens.Value(0, darkness, SecondsToDarken, alpha => _blackScreen.Veil = _veil.WithAlpha(alpha), _lit);
    }

    /// <summary>Brings the target's card to the front, and closes windows that hide the target or that lie over its own window.</summary>
    private void Uncover(Widget target)
    {
        target.GetInParents<BillboardDiegetic>()?.ComeForward();
        var own = target.GetInParents<Window>()?.Object;
        var place = target.ScreenBox.Centre;
        foreach (var window in _windows.Windows)
        {
            if (window is not { IsOpen: true, NeedsAnswer: false } || !window.Widget.ScreenBox.Contains(place)) continue;
            if (own is null || own.Parent!.Children.SkipWhile(other => other != own).Skip(1).Contains(window.Object))
                _signalBus.Fire(WindowSignal.Close(window.WindowType));
        }
    }

    private void Report()
    {
        SwitchOff();
        _signalBus.Fire(new TutorialStepCompleteSignal { TutorialStepType = TutorialStepTypeEnum.Highlight });
    }

    private void GiveUp()
    {
        SwitchOff();
        _signalBus.Fire(new StopTutorialSignal { Rest = SecondsToRest });
    }

    private void SwitchOff()
    {
        Release();
        _highlight.IsOn = false;
        Object.Active = false;
    }

    /// <summary>Until another element is found, nothing is highlighted, and nothing can be pressed.</summary>
    private void Release()
    {
        _lit.End();
        foreach (var button in _buttons) button.Clicked -= Report;
        _highlight.Target = _target = null;
        _buttons = [];
        _blackScreen.Target = null;
        _hand.Point(null, TutorialHighlightPositionEnum.TopRight);
        _blackScreen.Veil = _veil.WithAlpha(0);
    }
}
