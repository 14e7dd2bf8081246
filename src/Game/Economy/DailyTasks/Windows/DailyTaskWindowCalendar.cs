namespace Quenvell.UI;

/// <summary>Marks the button of the daily tasks while a reward waits.</summary>
public sealed class DailyTaskWindowCalendar : SceneComponent
{
    [Content] private readonly SceneObject _claimImage = null!;

    [Service] private readonly TaskManager _taskManager = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<DailyTaskWindowUpdateSignal>(Show, WhileEnabled);
        Show();
    }

    private void Show() => _claimImage.Active = _taskManager.HasReward;
}
