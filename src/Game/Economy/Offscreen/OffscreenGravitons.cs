namespace Quenvell.Game;

/// <summary>
/// Lets gravitons go on gathering that are too far from the player to be seen. What their field gives in a cycle goes into their storage, and the field keeps
/// what has no room there. Cosmic strings empty these gravitons and supply their fields like near ones.
/// </summary>
public sealed class OffscreenGravitons(
    GravitonManager gravitons, GenericFieldsManager fields, AutomationMediator automation, GravitonIncome income, GravitonStorages storages,
    LateBeats late, OfflineMediator offline, SeenGravitons seen, TimeManager timers, SignalBus signalBus, Lifetime lifetime,
    ILogger<OffscreenGravitons> logger)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<CreateGravitonSignal>(BeginCycles, lifetime);
        BeginCycles();
    }

    private void BeginCycles()
    {
        foreach (var graviton in gravitons.GravitonDataList)
        {
            if (!timers.HasTimer(graviton.UID, CompletedActionTypeEnum.GravitonOffscreenUpdate)) BeginCycle(graviton);
        }
    }

    private void BeginCycle(GravitonData graviton, double? latest = null)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is not { } field)
        {
            logger.LogWarning("There appears to be broken graviton ({Graviton}) trying to access ({Field}).", graviton.UID, graviton.ParentUID);
            return;
        }

        var seconds = income.SecondsPerCycle(graviton, field);
        signalBus.Fire(new RegisterTimeSignal
        {
            UID = graviton.UID,
            Id = CompletedActionTypeEnum.GravitonOffscreenUpdate,
            Duration = seconds,
            Since = timers.StartOfCurrentCycle(latest, seconds),
        });
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.GravitonOffscreenUpdate || gravitons.GetGravitonDataByGUID(signal.GUID) is not { } graviton) return;
        BeginCycle(graviton, signal.Ended);
        // Cycles that ended during an absence are paid with it.
        if (seen.IsNear(graviton) || !offline.IsOfflineCalculated()) return;
        Gather(graviton);
        graviton.ResourcesSent = false;
    }

    private void Gather(GravitonData graviton)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is not { } field) return;
        var offered = CollectionUtils.Sum(automation.EvaluateGravitonResources(graviton).ProductionResources);
        var gathered = storages.Fill(graviton, offered);
        if (field.FieldType == HotSpotFieldTypeEnum.Magnetic)
        {
            if (gathered > 0) late.Note(graviton, gathered, isLate: false);
            return;
        }

        field.ParticlesRemainToCollect = Math.Clamp(field.ParticlesRemainToCollect + offered - gathered, 1, Math.Max(1, field.ParticlesCapacity));
        fields.SaveFields();
    }
}
