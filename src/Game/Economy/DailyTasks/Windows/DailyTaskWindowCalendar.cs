namespace Quenvell.UI;

/// <summary>Marks the button of the daily tasks while a reward waits.</summary>
public sealed class DailyTaskWindowCalendar : SceneComponent
{
    [Content] private readonly SceneObject _claimImage = null!;

    private TaskManager _taskManager = null!;
    private SignalBus _signalBus = null!;

    public void Init(TaskManager taskManager, SignalBus signalBus) => (_taskManager, _signalBus) = (taskManager, signalBus);

    protected override void Enabled()
    {
        _signalBus.Subscribe<DailyTaskWindowUpdateSignal>(Show, WhileEnabled);
        Show();
    }

    private void Show() => _claimImage.Active = _taskManager.HasReward;
}
