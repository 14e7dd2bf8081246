namespace Quenvell.Game;

/// <summary>
/// Lets gravitons go on gathering that are too far from the player to be seen. What their field gives in a cycle goes into their storage, and the field keeps
/// what has no room there. Cosmic strings empty these gravitons like near ones, and supply the field once in each cycle.
/// </summary>
public sealed class OffscreenGravitons(
    GravitonManager gravitons, GenericFieldsManager fields, MagneticFieldsMediator fieldsMediator, AutomationMediator automation, OfflineMediator offline,
    SeenGravitons seen, TimeManager timers, SignalBus signalBus, Lifetime lifetime, ILogger<OffscreenGravitons> logger) : IInitializable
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

    private void BeginCycle(GravitonData graviton)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is not { } field)
        {
            logger.LogWarning("There appears to be broken graviton ({Graviton}) trying to access ({Field}).", graviton.UID, graviton.ParentUID);
            return;
        }

        signalBus.Fire(new RegisterTimeSignal
        {
            UID = graviton.UID,
            Id = CompletedActionTypeEnum.GravitonOffscreenUpdate,
            Duration = Math.Max(
                gravitons.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed),
                fields.GetMagneticFieldDataByGUID(field.OwnerUID)?.ProductionTime ?? field.RespawnTime),
        });
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.GravitonOffscreenUpdate || gravitons.GetGravitonDataByGUID(signal.GUID) is not { } graviton) return;
        BeginCycle(graviton);
        // Cycles that ended while the game was closed are part of the absence.
        if (seen.IsNear(graviton) || !offline.IsOfflineCalculated()) return;
        Gather(graviton);
        graviton.ResourcesSent = false;
    }

    private void Gather(GravitonData graviton)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID) is not ({ } field, var layer)) return;
        var room = Math.Max(1, graviton.StorageCapacity) - graviton.CountStored();
        var gluons = fields.GetMagneticFieldDataByGUID(field.OwnerUID);
        var (stored, left) = CollectionUtils.SelectFirstNCountRoundRobin(automation.EvaluateGravitonResources(graviton).ProductionResources, room);
        signalBus.Fire(new GravitonStorageCollectSignal { GravitonUID = graviton.UID, ResourcesToStorage = stored });
        var rest = CollectionUtils.Sum(left);
        if (gluons is null)
        {
            field.ParticlesRemainToCollect = Math.Clamp(field.ParticlesRemainToCollect + rest, 1, Math.Max(1, field.ParticlesCapacity));
        }
        else if (gluons.FullStorages > 0)
        {
            gluons.FullStorages--;
            if (rest > 0) GiveBack(field, layer, rest);
        }

        fields.SaveFields();
    }

    /// <summary>Returns to the stock what the particles were made of.</summary>
    private void GiveBack(HotSpotData field, LayerTypeEnum layer, int count)
    {
        var supplies = HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, field.FieldType);
        fieldsMediator.Feed(field.OwnerUID, supplies.ToDictionary(static resource => resource, _ => count / supplies.Length));
    }
}
