namespace Quenvell.UI;

/// <summary>
/// Tells the player which daily task is done, next to its button or to the menu button that hides it. It waits until the player is free. A task that is done
/// soon after the player's return has finished by itself, for example because fields spend quarks, so the mark in the menu is enough.
/// </summary>
public sealed class DailyTaskNote : WidgetComponent
{
    private const double SecondsToReturn = 20;

    [Service] private readonly TaskManager _tasks = null!;
    [Service] private readonly LockedFeaturesManager _features = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private HudMenu? _menu;
    private string? _done;
    private double _secondsBack;

    protected override void Created()
    {
        _menu = Object.GetInParents<HudMenu>();
        _signalBus.Subscribe<OpenOfflineRewardsWindowSignal>(() => _secondsBack = 0, Object.Lifetime);
        _signalBus.Subscribe<DailyTaskDoneSignal>(OnDone, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (!_freedom.CanGo) return;
        _secondsBack += _time.Delta;
        if (_done is null || _menu is { IsOpen: true }) return;
        var done = _tasks.DailyTaskDataList.FirstOrDefault(task => task.Id == _done && task is { IsComplete: true, IsClaimed: false });
        _done = null;
        if (done is null || !_features.CheckIfFeatureIsUnlocked(UITypeEnum.DailyTasksButton)) return;
        _signalBus.Fire(new NoteSignal($"Daily task done. {DailyTaskTexts.Description(done)}", _menu?.FindVisible(Widget) ?? Widget, IsNews: true));
    }

    private void OnDone(DailyTaskDoneSignal signal)
    {
        if (_secondsBack >= SecondsToReturn) _done = signal.Id;
    }
}
