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

    private void BeginCycle(GravitonData graviton, double? latest = null)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is not { } field)
        {
            logger.LogWarning("There appears to be broken graviton ({Graviton}) trying to access ({Field}).", graviton.UID, graviton.ParentUID);
            return;
        }

        var seconds = Math.Max(
            gravitons.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed),
            fields.GetMagneticFieldDataByGUID(field.OwnerUID)?.ProductionTime ?? field.RespawnTime);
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
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID) is not ({ } field, var layer)) return;
        var gluons = fields.GetMagneticFieldDataByGUID(field.OwnerUID);
        var usesProducts = gluons is { FullStorages: 0 };
        if (usesProducts && field.FieldState != HotSpotFieldStateEnum.CollectProducts && !fieldsMediator.TryEndProduction(field.OwnerUID)) return;
        var room = Math.Max(1, graviton.StorageCapacity) - graviton.CountStored();
        if (usesProducts) room = Math.Min(room, field.ParticlesRemainToCollect);
        var (stored, left) = CollectionUtils.SelectFirstNCountRoundRobin(automation.EvaluateGravitonResources(graviton).ProductionResources, room);
        signalBus.Fire(new GravitonStorageCollectSignal { GravitonUID = graviton.UID, ResourcesToStorage = stored });
        var taken = CollectionUtils.Sum(stored);
        if (gluons is null)
        {
            var there = field.ParticlesRemainToCollect + CollectionUtils.Sum(left);
            field.ParticlesRemainToCollect = Math.Clamp(there, 1, Math.Max(1, field.ParticlesCapacity));
        }
        else if (usesProducts)
        {
            field.ParticlesRemainToCollect -= taken;
            // The shares of two kinds of atoms are rounded down, so that one atom may be left over.
            if (field.ParticlesRemainToCollect <= 1) fieldsMediator.AwaitSupplies(field);
        }
        else
        {
            gluons.FullStorages--;
            GiveBack(field, layer, taken);
        }

        fields.SaveFields();
    }

    /// <summary>Returns to the stock what the graviton had no room for.</summary>
    private void GiveBack(HotSpotData field, LayerTypeEnum layer, int taken)
    {
        var supplies = HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, field.FieldType);
        fieldsMediator.Feed(field.OwnerUID, supplies.ToDictionary(static resource => resource, _ => field.ParticlesCapacity - taken / supplies.Length));
    }
}
