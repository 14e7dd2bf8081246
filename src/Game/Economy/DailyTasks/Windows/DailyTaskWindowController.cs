/*
 * Lists the daily tasks as rows and turns the player's claims into signals, without paying
 * anything itself. Enabled sorts the tasks and fills the rows. After that, Refresh fills them
 * again when a task changes or when a video becomes available or runs out. The list _shown holds
 * the order of the rows between two sorts.
 */
namespace Quenvell.UI;

/// <summary>
/// The window with the daily tasks. When it opens, tasks that can be claimed are at the top and claimed ones at the bottom. A video doubles a reward.
/// </summary>
public sealed class DailyTaskWindowController : SceneComponent
{
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly ScrollView _tasks = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly TaskManager _taskManager = null!;
    [Service] private readonly AdManager _ads = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>
    /// Keeps the order from the last sort, so a row stays in its place when its task is claimed
    /// while the window is open.
    /// </summary>
    private readonly List<DailyTaskData> _shown = [];
    private bool _hasVideo;

    protected override void Created() => _timeText.Show(() => _taskManager.GetTimeLeftToNewReward);

    protected override void Enabled()
    {
        _signalBus.Subscribe<DailyTaskWindowUpdateSignal>(Refresh, WhileEnabled);
        Sort();
        Refresh();
        _tasks.NormalizedPosition = 1;
    }

    protected override void Updated()
    {
        // No signal is used for the availability of videos here, so it is compared with the value
        // that the rows were last drawn with.
        if (_ads.IsRewardedAdAvailable != _hasVideo) Refresh();
    }

    private static GoalStateEnum StateOf(DailyTaskData task) => Goal.StateOf(task.IsClaimed, task.IsComplete);

    private void Sort()
    {
        var tasks = _taskManager.DailyTaskDataList.ToLookup(StateOf);
        _shown.Clear();
        // A state without tasks yields an empty sequence from the lookup, so it needs no check.
        // Only the claimable tasks are reversed, the others keep the order of the manager.
        _shown.AddRange([.. tasks[GoalStateEnum.Ready].Reverse(), .. tasks[GoalStateEnum.Open], .. tasks[GoalStateEnum.Done]]);
    }

    private void Refresh()
    {
        // At midnight there are new tasks.
        if (_shown.Count != _taskManager.DailyTaskDataList.Count || !_taskManager.DailyTaskDataList.All(_shown.Contains)) Sort();
        _hasVideo = _ads.IsRewardedAdAvailable;
        _rows.Show<TaskRow, DailyTaskData>(_shown, Show);
    }

    private void Show(TaskRow row, DailyTaskData task)
    {
        row.Show(DailyTaskTexts.Title(task), DailyTaskTexts.Description(task), DailyTaskTexts.Sign(task), task.CurrentValue, task.Goal());
        // A claimed task has nothing left to give, so its row gets no resources and zero
        // experience.
        if (task.IsClaimed) row.ShowRewards(new Dictionary<ResourceTypeEnum, double>(), 0);
        else row.ShowRewards(_taskManager.GetRewards(task), task.Experience);
        row.SetState(StateOf(task), _hasVideo);
        // One gauge stands for each level and is either full or empty: with three levels and
        // CurrentLevel 1 they show 1, 0, 0. A task without levels gets no gauges.
        row.Object.Find<ItemList>("Levels").Show<Gauge, int>(
            [.. Enumerable.Range(0, task.CompleteValueLevel?.Length ?? 0)],
            (level, number) => level.Value = number < task.CurrentLevel ? 1 : 0);
        row.Requester = AdRequesterEnum.DailyTask;
        row.Claimed = () => _signalBus.Fire(new DailyTaskClaimSignal { Id = task.Id });
        row.Doubled = () => _signalBus.Fire(new DailyTaskAdsClaimSignal { Id = task.Id });
    }
}
