namespace Quenvell.Game;

/// <summary>
/// Runs the gluon fields. Each is fed until its storage is full, produces for a while and waits until its products are collected. Then the next production
/// starts from its stock, if it has any.
/// </summary>
public sealed class MagneticFieldsManager(
    GenericFieldsManager fields, FieldsAdapter adapter, GravitonMediator gravitons, TutorialManager tutorials, TimeManager timers, SignalBus signalBus,
    Lifetime lifetime)
    : IInitializable, ITickable
{
    private bool _isUnlocked;

    /// <summary>Whether the player can use gluon fields. This begins with the lesson about the first number.</summary>
    public bool IsUnlocked => _isUnlocked = _isUnlocked || tutorials.IsTutorialDone(TutorialTypeEnum.UnlockVantorNumberTutorial);

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<MagneticFieldsUnlockSignal>(() => _isUnlocked = true, lifetime);
        foreach (var data in fields.GetAllMagneticFields())
        {
            if (fields.FindMagneticField(data.OwnerUID) is not { HotSpot.FieldState: HotSpotFieldStateEnum.Production } field) continue;
            if (!timers.HasTimer(data.OwnerUID, CompletedActionTypeEnum.MagneticFieldSpawnParticles)) EndProduction(field);
        }
    }

    /// <summary>
    /// Starts production in a waiting field that has stock, for example after an absence. Starts only one field per tick, so that no tick takes long.
    /// </summary>
    public void Tick()
    {
        var all = fields.GetAllMagneticFields();
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i].FullStorages == 0 || fields.FindMagneticField(all[i].OwnerUID) is not { HotSpot.WaitsForSupplies: true } field) continue;
            field.Data.FullStorages--;
            BeginProduction(field);
            return;
        }
    }

    /// <summary>
    /// Takes products for a graviton that nobody sees: first those that lie in the field, then those of its stock. Returns how many there were.
    /// </summary>
    public int TakeProducts(string uid, int most)
    {
        if (fields.FindMagneticField(uid) is not { } field) return 0;
        var taken = 0;
        while (taken < most && TryFinishProduction(field))
        {
            var load = Math.Min(most - taken, field.HotSpot.ParticlesRemainToCollect);
            taken += load;
            field.HotSpot.ParticlesRemainToCollect -= load;
            if (field.HotSpot.ParticlesRemainToCollect == 0) AwaitSupplies(field.HotSpot);
        }

        if (taken == 0) return 0;
        fields.SaveFields();
        adapter.RespawnParticles(uid);
        return taken;
    }

    /// <summary>Ends a production that is running or for which there is stock. Returns whether products are ready.</summary>
    private bool TryFinishProduction(MagneticField field)
    {
        if (field.HotSpot.FieldState == HotSpotFieldStateEnum.Production)
        {
            signalBus.Fire(new SpeedUpTimeSignal { Guid = field.Data.OwnerUID, Id = CompletedActionTypeEnum.MagneticFieldSpawnParticles });
        }
        else if (field.HotSpot.WaitsForSupplies && field.Data.FullStorages > 0)
        {
            field.Data.FullStorages--;
            EndProduction(field);
        }

        return field.HotSpot.FieldState == HotSpotFieldStateEnum.CollectProducts;
    }

    /// <summary>Lets a field without products wait for its next production.</summary>
    internal void AwaitSupplies(HotSpotData field)
    {
        field.FieldState = HotSpotFieldStateEnum.DeliveryResources;
        if (gravitons.GetGravitonOn(field.OwnerUID) is { } graviton) graviton.ResourcesSent = false;
    }

    internal void BeginProduction(MagneticField field, double? since = null)
    {
        field.HotSpot.FieldState = HotSpotFieldStateEnum.Production;
        fields.SaveFieldsForce();
        signalBus.Fire(new RegisterTimeSignal
        {
            UID = field.Data.OwnerUID,
            ParentUID = field.Data.OwnerUID,
            Id = CompletedActionTypeEnum.MagneticFieldSpawnParticles,
            Duration = field.Data.ProductionTime,
            Since = since,
        });
    }

    private void EndProduction(MagneticField field)
    {
        var hotSpot = field.HotSpot;
        hotSpot.FieldState = HotSpotFieldStateEnum.CollectProducts;
        hotSpot.ParticlesRemainToCollect = field.Yield;
        fields.SaveFields();
        signalBus.Fire(new ProduceQuestSignal { Value = hotSpot.ParticlesRemainToCollect, LayerType = field.Layer });
        adapter.RespawnParticles(hotSpot.OwnerUID);
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.MagneticFieldSpawnParticles) return;
        if (fields.FindMagneticField(signal.GUID) is { HotSpot.FieldState: HotSpotFieldStateEnum.Production } field) EndProduction(field);
    }
}
