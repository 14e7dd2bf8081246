using System.Globalization;

namespace Quenvell.Game;

/// <summary>The daily tasks. New ones come each midnight, and each is paid once.</summary>
public sealed class TaskManager(
    SaveManager saveManager, FirebaseManager firebaseManager, TimeManager timers, EconomyMediator economy, SignalBus signalBus,
    Lifetime lifetime, TimeProvider clock)
    : SavableObject(saveManager, SaveFileEnum.DailyTask, SaveKeysEnum.DailyTaskManager), IInitializable
{
    private const string Timer = "DailyTaskTime";

    private static readonly DailyTaskTypeEnum[] Kinds =
    [
        DailyTaskTypeEnum.ManualCollect, DailyTaskTypeEnum.Build, DailyTaskTypeEnum.ResourceSpend, DailyTaskTypeEnum.TimeSpend, DailyTaskTypeEnum.TravelLength,
        DailyTaskTypeEnum.Unload, DailyTaskTypeEnum.WatchAd, DailyTaskTypeEnum.MemoryGame, DailyTaskTypeEnum.Expedition,
    ];

    [SaveField] private List<DailyTaskData> _dailyTaskDataList = [];

    public IReadOnlyList<DailyTaskData> DailyTaskDataList => _dailyTaskDataList;

    public bool HasReward => _dailyTaskDataList.Exists(static task => task is { IsComplete: true, IsClaimed: false });

    /// <summary>In seconds.</summary>
    public double GetTimeLeftToNewReward => timers.SecondsLeft(Timer, CompletedActionTypeEnum.DailyTask);

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<FirebaseInitializationSignal>(BeginDay, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<DailyTaskClaimSignal>(signal => Claim(signal.Id, isDoubled: false), lifetime);
        signalBus.Subscribe<DailyTaskAdsClaimSignal>(signal => Claim(signal.Id, isDoubled: true), lifetime);
    }

    /// <summary>The reward if the task is claimed now. Of most resources the second level pays twice as much, the third three times as much.</summary>
    public Dictionary<ResourceTypeEnum, double> GetRewards(DailyTaskData task) =>
        economy.ScaleRewards(task.Rewards, MathUtils.CeilToNearest10, task.Level());

    /// <summary>Called when something has happened that tasks of this kind count.</summary>
    /// <param name="target">The resource or structure involved. Tasks that count another one don't advance.</param>
    public void Advance(DailyTaskTypeEnum kind, float amount, string? target = null)
    {
        var hasAdvanced = false;
        foreach (var task in _dailyTaskDataList)
        {
            if (task.DailyTaskType == kind && !task.IsClaimed && (task.Target is null || task.Target == target)) hasAdvanced |= task.Advance(amount);
        }

        if (hasAdvanced) Changed();
    }

    /// <summary>Translates the target of a task into the name that players know.</summary>
    internal static string? NameOf(string? target) => target == nameof(StructureTypeEnum.ConveyorBelt) ? "CosmicString" : target;

    /// <summary>Reaches the goals of all tasks, so that only the claims are left. For developers.</summary>
    internal void ReachAll()
    {
        foreach (var task in _dailyTaskDataList) task.Advance(task.Goal());
        Changed();
    }

    /// <summary>
    /// Brings new tasks if the day's timer has ended, which also happens while the game is closed. Does nothing until the configuration is available.
    /// </summary>
    private void BeginDay()
    {
        if (!firebaseManager.IsInitialized) return;
        if (timers.GetTimeDataByGUID(Timer) is null)
            signalBus.Fire(new RegisterTimeSignal { UID = Timer, Id = CompletedActionTypeEnum.DailyTask, Duration = clock.SecondsToMidnight() });
        else if (_dailyTaskDataList.Count > 0) return;
        _dailyTaskDataList = [.. Kinds.SelectMany(MakeTasks)];
        Changed();
    }

    private IEnumerable<DailyTaskData> MakeTasks(DailyTaskTypeEnum kind)
    {
        var name = StringUtils.ToReadableFormatWithSpaces($"{kind}").ToLower(CultureInfo.InvariantCulture).Replace(' ', '_');
        var definitions = firebaseManager.GetJsonObject<TaskJsonObject>($"{name}_daily_task", static read => read?.Tasks.TrueForAll(IsSound) is not false);
        return definitions?.Tasks.Select(task => new DailyTaskData
        {
            Id = task.Id,
            DailyTaskType = kind,
            Target = NameOf(task.Target),
            CompleteValue = task.CompleteValue,
            CompleteValueLevel = task.CompleteValueArray?.ToArray(),
            Experience = task.Experience,
            Rewards = new(task.Rewards ?? []),
        }) ?? [];
    }

    private static bool IsSound(TaskItemJsonObject task) =>
        task is { Id.Length: > 0, Experience: >= 0 } && FirebaseManager.AreSound(task.Rewards)
        && (task.CompleteValueArray is { } levels ? levels is [_, ..] && levels.TrueForAll(static goal => goal > 0) : task.CompleteValue > 0);

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.DailyTask) BeginDay();
    }

    /// <summary>After a video the task pays twice, and a task in levels is over for the day.</summary>
    private void Claim(string id, bool isDoubled)
    {
        // In a damaged save several tasks can have the same id.
        if (_dailyTaskDataList.Find(task => task.Id == id && task is { IsComplete: true, IsClaimed: false }) is not { } task) return;
        var times = isDoubled ? 2 : 1;
        var rewards = CollectionUtils.MultiplyDictionaryValues(GetRewards(task), times);
        var gain = GenericUtils.Multiply(task.Experience, times);
        if (isDoubled) task.IsClaimed = true;
        else task.Claim();
        signalBus.Fire(new BonusResourcesSignal { Resources = rewards });
        signalBus.Fire(new ExperienceSignal { Experience = gain });
        Changed();
    }

    private void Changed()
    {
        SaveFields(forceImmediateWrite: false);
        signalBus.Fire<DailyTaskWindowUpdateSignal>();
    }
}
