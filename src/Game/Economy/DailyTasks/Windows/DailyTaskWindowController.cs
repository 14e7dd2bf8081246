namespace Quenvell.UI;

/// <summary>
/// The window with the daily tasks. Tasks that can be claimed are at the top, and after a claim the next of them moves under the pointer. Claimed ones are at
/// the bottom. A video doubles a reward.
/// </summary>
public sealed class DailyTaskWindowController : SceneComponent
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly ClaimAll _claimAllButton = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly ScrollView _tasks = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly TaskManager _taskManager = null!;
    [Service] private readonly AdManager _ads = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly List<DailyTaskData> _shown = [];

    protected override void Created()
    {
        _timeText.Show(() => _taskManager.GetTimeLeftToNewReward);
        _claimAllButton.Claims = FindClaims;
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<DailyTaskWindowUpdateSignal>(Refresh, WhileEnabled);
        Sort();
        Refresh();
        _tasks.NormalizedPosition = 1;
    }

    private static GoalStateEnum StateOf(DailyTaskData task) => Goal.StateOf(task.IsClaimed, task.IsComplete);

    private static bool IsReady(DailyTaskData task) => StateOf(task) == GoalStateEnum.Ready;

    /// <summary>Only done when the window opens or the tasks change, so that the rows keep their places while the player looks at them.</summary>
    private void Sort()
    {
        var tasks = _taskManager.DailyTaskDataList.ToLookup(StateOf);
        _shown.Clear();
        _shown.AddRange([.. tasks[GoalStateEnum.Ready].Reverse(), .. tasks[GoalStateEnum.Open], .. tasks[GoalStateEnum.Done]]);
    }

    private void Refresh()
    {
        // At midnight there are new tasks.
        if (_shown.Count != _taskManager.DailyTaskDataList.Count || !_taskManager.DailyTaskDataList.All(_shown.Contains)) Sort();
        _note.Text = $"<color=Gold>{_shown.Count(static task => task.IsComplete || task.WasPaid())} of {_shown.Count} done</color>";
        _rows.Show<TaskRow, DailyTaskData>(_shown, Show);
        _claimAllButton.Show(_shown.Count(IsReady));
    }

    /// <summary>Each task is looked up only when its turn comes, since there may be new tasks after midnight.</summary>
    private IEnumerable<Action> FindClaims()
    {
        while (_taskManager.HasReward && _shown.FindIndex(IsReady) is >= 0 and var next) yield return _rows.Rows.ElementAt(next).Get<TaskRow>()!.Claim;
    }

    private void LeadOn(DailyTaskData claimed)
    {
        var (from, to) = (_shown.IndexOf(claimed), _shown.FindIndex(IsReady));
        if (to >= 0 && !IsReady(claimed)) _tasks.Replace((Widget)_rows.Rows.ElementAt(from), (Widget)_rows.Rows.ElementAt(to));
    }

    private void Show(TaskRow row, DailyTaskData task)
    {
        row.Show(DailyTaskTexts.Title(task.DailyTaskType), DailyTaskTexts.Description(task), DailyTaskTexts.Sign(task), task.CurrentValue, task.Goal());
        row.Target = DailyTaskTexts.Resource(task);
        row.ShowRewards(_taskManager.GetRewards(task), TaskManager.GetExperience(task));
        row.SetState(StateOf(task), _ads.IsRewardedAdAvailable);
        var levels = task.CompleteValueLevel?.Length ?? 0;
        var reached = task.IsClaimed ? levels : task.CurrentLevel + Math.Min(1, (float)task.CurrentValue / task.Goal());
        row.Object.Find<ItemList>("Levels").Show<Gauge, int>(
            [.. Enumerable.Range(0, levels)], (level, number) => level.Value = Math.Clamp(reached - number, 0, 1));
        row.Requester = AdRequesterEnum.DailyTask;
        row.Claimed = () =>
        {
            _signalBus.Fire(new DailyTaskClaimSignal { Id = task.Id });
            LeadOn(task);
        };
        row.Doubled = () => _signalBus.Fire(new DailyTaskAdsClaimSignal { Id = task.Id });
    }
}
