using System.Globalization;

namespace Quenvell.Game;

/// <summary>
/// Keeps the civilizations. Each lives on a planet, works in cycles, and asks for deliveries, which it pays for; after a while it
/// asks for the same again.
/// </summary>
public sealed class CivilizationManager : CivilizationSavableObject, IProducers, IInitializable
{
    private readonly CivilizationsSO _settings;
    private readonly TownStages _stages;
    private readonly TownIncome _income;
    private readonly ResourcesMediator _resources;
    private readonly Savings _savings;
    private readonly TimeManager _timers;
    private readonly SignalBus _signalBus;

    public CivilizationManager(
        SaveManager saveManager, CivilizationsSO settings, TownStages stages, TownIncome income, ResourcesMediator resources, Savings savings,
        TimeManager timers, SignalBus signalBus, Lifetime lifetime)
        : base(saveManager)
    {
        (_settings, _stages, _income, _resources, _savings, _timers, _signalBus) = (settings, stages, income, resources, savings, timers, signalBus);
        signalBus.Subscribe<CreateCivilizationSignal>(OnCreateCivilization, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
    }

    public string ProducerName => "Civilization";

    public CompletedActionTypeEnum CycleTimer => CompletedActionTypeEnum.CivilizationProduction;

    public CompletedActionTypeEnum PreviousCycleTimer => CompletedActionTypeEnum.CivilizationProductionPrevious;

    /// <summary>The timer of a delivery that waits to be asked for again.</summary>
    public static string TaskTimer(string uid, int index) => string.Create(CultureInfo.InvariantCulture, $"{uid}_{index}");

    /// <summary>A task whose timer was lost can be done again.</summary>
    public void Initialize()
    {
        InitializeSave();
        foreach (var civilization in GetDataFromSave())
        {
            civilization.CivilizationTaskBasicData.RemoveAll(task =>
                _timers.GetTimeDataByGUIDAndCompletedActionType(
                    TaskTimer(civilization.UID, task.TaskIndex), CompletedActionTypeEnum.CivilizationBasicTask) is null);
        }
    }

    public IEnumerable<ProductionCycle> GetCycles()
    {
        foreach (var civilization in GetDataFromSave())
        {
            if (GetLevel(civilization) is not { } level) continue;
            var seconds = _settings.Civilizations[civilization.CivilizationType].ProductionTime;
            yield return new ProductionCycle(civilization.UID, seconds, level.ResourcesRequired, _income.YieldOf(civilization, level));
        }
    }

    public string NameOf(CivilizationData civilization) => _settings.Civilizations.GetValueOrDefault(civilization.CivilizationType)?.Name ?? "";

    /// <summary>What it is like at its present level.</summary>
    public CivilizationElementData? GetLevel(CivilizationData civilization) =>
        _settings.Civilizations.TryGetValue(civilization.CivilizationType, out var kind)
            ? kind.CivilizationElementDataArray.ElementAtOrDefault((int)civilization.KardashevScale)
            : null;

    public static bool IsDelivered(CivilizationData civilization, int index) =>
        civilization.CivilizationTaskBasicData.Find(index, static (task, index) => task.TaskIndex == index) is not null;

    /// <summary>
    /// One of its tasks as it is now, or was when it was done: each time there is more to it. Whoever has relatives elsewhere begins where they went on.
    /// </summary>
    public CivilizationBasicTaskSO? GetOrder(CivilizationData civilization, int index)
    {
        var times = civilization.DeliveriesByTask.GetValueOrDefault(index);
        return GetOrderAfter(times > 0 && IsDelivered(civilization, index) ? times - 1 : times, civilization, index);
    }

    /// <summary>What it will ask for in place of a wish that was granted.</summary>
    public CivilizationBasicTaskSO? GetNextOrder(CivilizationData civilization, int index) =>
        GetOrderAfter(civilization.DeliveriesByTask.GetValueOrDefault(index), civilization, index);

    /// <summary>All that it ever asks for.</summary>
    public IEnumerable<CivilizationBasicTaskSO> GetOrders(CivilizationData civilization)
    {
        for (var index = 0; GetOrder(civilization, index) is { } order; index++) yield return order;
    }

    /// <summary>What it asks for now.</summary>
    public IEnumerable<CivilizationBasicTaskSO> FindOrders(CivilizationData civilization) =>
        GetOrders(civilization).Where((_, index) => !IsDelivered(civilization, index));

    /// <summary>It asks for something that the player has and doesn't need himself.</summary>
    public bool AwaitsDelivery(CivilizationData civilization) => AwaitsDelivery(civilization, ResourceTypeEnum.None);

    /// <summary>The same, if it pays with the resource, and not too little.</summary>
    public bool AwaitsDelivery(CivilizationData civilization, ResourceTypeEnum reward, double least = 0)
    {
        for (var index = 0; GetOrder(civilization, index) is { } order; index++)
        {
            var isMeant = reward == ResourceTypeEnum.None || (order.RewardType == reward && order.RewardValue >= least);
            if (isMeant && !IsDelivered(civilization, index) && CanSpare(order)) return true;
        }

        return false;
    }

    /// <summary>The player has it and doesn't need it himself.</summary>
    public bool CanSpare(CivilizationBasicTaskSO order) => CanSpare(order.DeliveryResourceType, order.Value);

    /// <summary>The same for what several wishes take together.</summary>
    public bool CanSpare(ResourceTypeEnum resource, int amount) =>
        _resources.CheckIfPlayerHasRequiredResource(resource, amount + _savings.Of(resource));

    /// <summary>It pays with something that the player still lacks for a mission.</summary>
    public bool PaysWhatIsMissing(CivilizationBasicTaskSO order) => _savings.Of(order.RewardType) > _resources.ReturnResourceValue(order.RewardType);

    /// <summary>In how many seconds all of them together will have asked again for what they pay so much for. Null if nobody will.</summary>
    public double? SecondsToPay(ResourceTypeEnum reward, double amount)
    {
        var next =
            from civilization in GetDataFromSave()
            from task in civilization.CivilizationTaskBasicData
            let order = GetNextOrder(civilization, task.TaskIndex)
            where order?.RewardType == reward
            let end = _timers.RequestTimestampEnd(TaskTimer(civilization.UID, task.TaskIndex), CompletedActionTypeEnum.CivilizationBasicTask)
            orderby end
            select (Seconds: end - _timers.GetDateTimeNowInSeconds, order.RewardValue);
        double? last = null;
        foreach (var (seconds, pay) in next)
        {
            last = seconds;
            amount -= pay;
            if (amount <= 0) break;
        }

        return last;
    }

    /// <summary>How many of its wishes the player could grant now, one by one.</summary>
    public int CountGrantable(CivilizationData civilization) => FindOrders(civilization).Count(CanSpare);

    /// <summary>The same of anybody around a star.</summary>
    public bool AwaitsDeliveryAround(string star)
    {
        foreach (var civilization in GetDataFromSave()) if (civilization.ParentUID == star && AwaitsDelivery(civilization)) return true;
        return false;
    }

    /// <summary>Who pays the most of a resource for something that the player can spare, and what for.</summary>
    public (CivilizationSO People, CivilizationBasicTaskSO Order)? FindOffer(ResourceTypeEnum reward)
    {
        var offers =
            from civilization in GetDataFromSave()
            from order in FindOrders(civilization)
            where order.RewardType == reward && CanSpare(order)
            orderby order.RewardValue descending
            select ((CivilizationSO, CivilizationBasicTaskSO)?)(_settings.Civilizations[civilization.CivilizationType], order);
        return offers.FirstOrDefault();
    }

    /// <summary>Takes what a task asks for, if the player has it now, and pays the reward. A town that becomes more than it was adds a gift.</summary>
    public void Deliver(string uid, int index)
    {
        if (GetDataFromSave(uid) is not { } civilization || IsDelivered(civilization, index)) return;
        if (GetOrder(civilization, index) is not { } task) return;
        if (!_resources.TryPay(task.DeliveryResourceType, task.Value)) return;
        civilization.CivilizationTaskBasicData.Add(new CivilizationTaskData { IsComplete = true, TaskIndex = index });
        civilization.DeliveryCount++;
        civilization.DeliveriesByTask[index] = civilization.DeliveriesByTask.GetValueOrDefault(index) + 1;
        _signalBus.Fire(ResourceSignal.Add(task.RewardType, task.RewardValue));
        if (_stages.HasRisen(civilization)) _signalBus.Fire(ResourcesSignal.Add(_stages.GiftOf(civilization)));
        _signalBus.Fire(new RegisterTimeSignal
        {
            UID = TaskTimer(uid, index), ParentUID = index.ToString(CultureInfo.InvariantCulture), Id = CompletedActionTypeEnum.CivilizationBasicTask,
            Duration = task.Time,
        });
        SaveFields(forceImmediateWrite: true);
        _signalBus.Fire(new RequiredCivilizationTaskSignal { UID = uid, Index = index });
    }

    private CivilizationBasicTaskSO? GetOrderAfter(int times, CivilizationData civilization, int index)
    {
        if (GetLevel(civilization)?.CivilizationBasicTasksSO is not { } tasks || index < 0 || index >= tasks.Count) return null;
        foreach (var other in GetDataFromSave())
        {
            if (other == civilization) break;
            if (other.CivilizationType == civilization.CivilizationType) times++;
        }

        return tasks[index].After(times);
    }

    /// <summary>A planet has room for one civilization.</summary>
    private void OnCreateCivilization(CreateCivilizationSignal signal)
    {
        if (GetDataFromSave(signal.UID) is null)
            AddElementToSave(new CivilizationData { UID = signal.UID, ParentUID = signal.ParentUID, CivilizationType = signal.CivilizationType });
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.CivilizationBasicTask || signal.GUID.LastIndexOf('_') is not (> 0 and var end)) return;
        if (GetDataFromSave(signal.GUID[..end]) is not { } civilization
            || !int.TryParse(signal.GUID.AsSpan(end + 1), CultureInfo.InvariantCulture, out var index))
        {
            return;
        }

        civilization.CivilizationTaskBasicData.RemoveAll(task => task.TaskIndex == index);
        SaveFields(forceImmediateWrite: false);
    }
}
