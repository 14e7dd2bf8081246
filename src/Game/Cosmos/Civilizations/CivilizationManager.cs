using System.Globalization;

namespace Quenvell.Game;

/// <summary>Keeps the civilizations. Each lives on a planet and produces in cycles. For their wishes see <see cref="TownWishes"/>.</summary>
public sealed class CivilizationManager(
    SaveManager saveManager, CivilizationsSO settings, TownIncome income, TimeManager timers, ExperienceManager experience, SignalBus signalBus,
    Lifetime lifetime)
    : CivilizationSavableObject(saveManager), IProducers, IInitializable
{
    private const int TownsPerLevel = 10;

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
            yield return new ProductionCycle(civilization.UID, seconds, level.ResourcesRequired, income.YieldOf(civilization, level));
        }
    }

    public string NameOf(CivilizationData civilization) => settings.Civilizations.GetValueOrDefault(civilization.CivilizationType)?.Name ?? "";

    /// <summary>Returns the configuration for the current level, or null if there is none.</summary>
    public CivilizationElementData? GetLevel(CivilizationData civilization) =>
        settings.Civilizations.TryGetValue(civilization.CivilizationType, out var kind)
            ? kind.CivilizationElementDataArray.ElementAtOrDefault((int)civilization.KardashevScale)
            : null;

    /// <summary>Returns the index of the town among the towns of its people.</summary>
    public int IndexOf(CivilizationData town)
    {
        var earlier = 0;
        foreach (var other in GetDataFromSave())
        {
            if (other == town) break;
            if (other.CivilizationType == town.CivilizationType) earlier++;
        }

        return earlier;
    }

    /// <summary>Remembers that the player has granted a wish, which comes again after this time.</summary>
    internal void NoteDelivery(CivilizationData civilization, int index, double secondsToRest)
    {
        civilization.CivilizationTaskBasicData.Add(new CivilizationTaskData { IsComplete = true, TaskIndex = index });
        civilization.DeliveryCount++;
        civilization.DeliveriesByTask[index] = civilization.DeliveriesByTask.GetValueOrDefault(index) + 1;
        signalBus.Fire(new RegisterTimeSignal
        {
            UID = TaskTimer(civilization.UID, index), ParentUID = index.ToString(CultureInfo.InvariantCulture),
            Id = CompletedActionTypeEnum.CivilizationBasicTask, Duration = secondsToRest,
        });
        SaveFields(forceImmediateWrite: true);
    }

    /// <param name="preferred">The people that got the goods, or None once the town has mentioned them.</param>
    internal void NotePassedOver(CivilizationData town, CivilizationTypeEnum preferred)
    {
        town.PassedOverFor = preferred;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>A planet has room for one civilization.</summary>
    private void OnCreateCivilization(CreateCivilizationSignal signal)
    {
        if (GetDataFromSave(signal.UID) is not null) return;
        AddElementToSave(new CivilizationData { UID = signal.UID, ParentUID = signal.ParentUID, CivilizationType = signal.CivilizationType });
        experience.PayFor(TownsPerLevel);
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
