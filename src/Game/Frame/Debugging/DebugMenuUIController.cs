namespace Quenvell.UI;

/// <summary>The developer's menu. Five quick presses on the counter open and close it, so that nobody does so by accident.</summary>
public sealed class DebugMenuUIController : SceneComponent
{
    private const int Presses = 5;
    private const double Seconds = 2;

    [Content] private readonly Button _tapTapButton = null!;
    [Content] private readonly Label _displayText = null!;
    [Content] private readonly SceneObject _debugMenu = null!;
    [Content] private readonly Button _hideShowUI = null!;
    [Content] private readonly ItemList _groups = null!;
    [Content] private readonly Button _checklistButton = null!;
    [Content] private readonly SceneObject _checklist = null!;
    [Content] private readonly SceneObject _list = null!;

    private readonly Queue<long> _frames = new();
    private readonly Queue<double> _presses = new();
    private DebugActions _actions = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private TimeProvider _clock = null!;
    private bool _isHudHidden;

    public void Init(DebugActions actions, SignalBus signalBus, GameTime time, TimeProvider clock) =>
        (_actions, _signalBus, _time, _clock) = (actions, signalBus, time, clock);

    protected override void Created()
    {
        _tapTapButton.Clicked += OnTap;
        _hideShowUI.Clicked += () => _signalBus.Fire(new ToggleInGameUISignal { IsEnabled = !(_isHudHidden = !_isHudHidden) });
        _checklistButton.Clicked += () => (_checklist.Active, _list.Active) = (!_checklist.Active, _checklist.Active);
        _groups.Show<Section, IGrouping<string, DebugAction>>([.. _actions.All], (section, group) =>
        {
            section.Show(group.Key);
            section.Rows.Show<DebugButton, DebugAction>([.. group], (button, action) => button.Show(action.Text, () => _actions.Run(action)));
        });
    }

    /// <summary>Counts the ticks of the last second of the wall clock.</summary>
    protected override void Updated()
    {
        var now = _clock.GetTimestamp();
        _frames.Enqueue(now);
        while (_clock.GetElapsedTime(_frames.Peek(), now).TotalSeconds > 1) _frames.Dequeue();
        _displayText.Text = $"UPS: {_frames.Count}";
    }

    private void OnTap()
    {
        _presses.Enqueue(_time.Elapsed);
        while (_time.Elapsed - _presses.Peek() >= Seconds) _presses.Dequeue();
        if (_presses.Count < Presses) return;
        _presses.Clear();
        _debugMenu.Active = !_debugMenu.Active;
    }
}
