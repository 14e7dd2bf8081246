namespace Quenvell.UI;

/// <summary>Tells the player which daily task is done, next to its button or to the menu button that hides it. It waits until the player is free.</summary>
public sealed class DailyTaskNote : WidgetComponent
{
    private TaskManager _tasks = null!;
    private LockedFeaturesManager _features = null!;
    private PlayerFreedom _freedom = null!;
    private SignalBus _signalBus = null!;
    private string? _done;

    public void Init(TaskManager tasks, LockedFeaturesManager features, PlayerFreedom freedom, SignalBus signalBus) =>
        (_tasks, _features, _freedom, _signalBus) = (tasks, features, freedom, signalBus);

    protected override void Created() => _signalBus.Subscribe<DailyTaskDoneSignal>(signal => _done = signal.Id, Object.Lifetime);

    protected override void Updated()
    {
        if (_done is null || !_freedom.CanGo) return;
        var done = _tasks.DailyTaskDataList.FirstOrDefault(task => task.Id == _done && task is { IsComplete: true, IsClaimed: false });
        _done = null;
        if (done is null || !_features.CheckIfFeatureIsUnlocked(UITypeEnum.DailyTasksButton)) return;
        var place = Object.GetInParents<HudMenu>()?.FindVisible(Widget) ?? Widget;
        _signalBus.Fire(new NoteSignal($"Daily task done. {DailyTaskTexts.Description(done)}", place));
    }
}
