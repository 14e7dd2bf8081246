using System.Globalization;

namespace Quenvell.Game;

/// <summary>
/// Keeps the civilizations. Each lives on a planet, produces in cycles, and has wishes. A wish that the player has granted comes again after a while.
/// </summary>
public sealed class CivilizationManager(
    SaveManager saveManager, CivilizationsSO settings, ResourcesMediator wallet, TimeManager timers, SignalBus signalBus,
    Lifetime lifetime)
    : CivilizationSavableObject(saveManager), IProducers, IInitializable
{
    public string ProducerName => "Civilization";

    public CompletedActionTypeEnum CycleTimer => CompletedActionTypeEnum.CivilizationProduction;

    public CompletedActionTypeEnum PreviousCycleTimer => CompletedActionTypeEnum.CivilizationProductionPrevious;

    /// <summary>Returns the id of the timer after which a granted wish comes again.</summary>
    public static string TaskTimer(string uid, int index) => string.Create(CultureInfo.InvariantCulture, $"{uid}_{index}");

    /// <summary>A granted wish whose timer was lost comes again at once.</summary>
    public void Initialize()
    {
        InitializeSave();
        signalBus.Subscribe<CreateCivilizationSignal>(OnCreateCivilization, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        foreach (var civilization in GetDataFromSave())
        {
            civilization.CivilizationTaskBasicData.RemoveAll(task =>
                !timers.HasTimer(TaskTimer(civilization.UID, task.TaskIndex), CompletedActionTypeEnum.CivilizationBasicTask));
        }
    }

    public IEnumerable<ProductionCycle> GetCycles()
    {
        foreach (var civilization in GetDataFromSave())
        {
            if (GetLevel(civilization) is not { } level) continue;
            var seconds = settings.Civilizations[civilization.CivilizationType].ProductionTime;
            yield return new ProductionCycle(civilization.UID, seconds, level.ResourcesRequired, level.ResourcesProduction);
        }
    }

    /// <summary>Returns the configuration for the current level, or null if there is none.</summary>
    public CivilizationElementData? GetLevel(CivilizationData civilization) =>
        settings.Civilizations.TryGetValue(civilization.CivilizationType, out var kind)
            ? kind.CivilizationElementDataArray.ElementAtOrDefault((int)civilization.KardashevScale)
            : null;

    public static bool IsGranted(CivilizationData civilization, int index) =>
        civilization.CivilizationTaskBasicData.Find(index, static (task, index) => task.TaskIndex == index) is not null;

    /// <summary>Takes what a wish asks for if the player has it, and pays the reward.</summary>
    public void Grant(string uid, int index)
    {
        if (GetDataFromSave(uid) is not { } civilization || IsGranted(civilization, index)) return;
        if (GetLevel(civilization)?.CivilizationBasicTasksSO.ElementAtOrDefault(index) is not { } wish) return;
        if (!wallet.TryPay(wish.DeliveryResourceType, wish.Value)) return;
        civilization.CivilizationTaskBasicData.Add(new CivilizationTaskData { IsComplete = true, TaskIndex = index });
        signalBus.Fire(ResourceSignal.Add(wish.RewardType, wish.RewardValue));
        signalBus.Fire(new RegisterTimeSignal
        {
            UID = TaskTimer(uid, index), ParentUID = index.ToString(CultureInfo.InvariantCulture),
            Id = CompletedActionTypeEnum.CivilizationBasicTask, Duration = wish.Time,
        });
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new RequiredCivilizationTaskSignal { UID = uid, Index = index });
    }

    /// <summary>A planet has room for one civilization.</summary>
    private void OnCreateCivilization(CreateCivilizationSignal signal)
    {
        if (GetDataFromSave(signal.UID) is not null) return;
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
