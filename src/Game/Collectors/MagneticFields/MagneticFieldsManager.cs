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

    /// <summary>Removes full storages from the stock that a graviton has used up during the player's absence.</summary>
    public void RemoveStoragesCount(string uid, int count)
    {
        if (fields.GetMagneticFieldDataByGUID(uid) is not { FullStorages: > 0 } data) return;
        data.FullStorages = Math.Max(0, data.FullStorages - count);
        fields.SaveFieldsForce();
    }

    /// <summary>
    /// Lets a field without stock wait for supplies again if what its graviton has gathered during the player's absence includes the products that lay there.
    /// </summary>
    public void TakeProducts(string uid, Dictionary<ResourceTypeEnum, int> gathered)
    {
        if (fields.FindMagneticField(uid) is not { Data.StorageCount: 0, HotSpot.FieldState: HotSpotFieldStateEnum.CollectProducts } field) return;
        if (field.Products.Sum(product => gathered.GetValueOrDefault(product)) < field.HotSpot.ParticlesRemainToCollect) return;
        field.HotSpot.ParticlesRemainToCollect = 0;
        AwaitSupplies(field.HotSpot);
        fields.SaveFieldsForce();
        adapter.RespawnParticles(uid);
    }

    /// <summary>Lets a field without products wait for its next production.</summary>
    internal void AwaitSupplies(HotSpotData field)
    {
        field.ParticlesRemainToCollect = 0;
        field.FieldState = HotSpotFieldStateEnum.DeliveryResources;
        if (gravitons.GetGravitonOn(field.OwnerUID) is { } graviton) graviton.ResourcesSent = false;
    }

    internal void BeginProduction(MagneticField field)
    {
        field.HotSpot.FieldState = HotSpotFieldStateEnum.Production;
        fields.SaveFieldsForce();
        signalBus.Fire(new RegisterTimeSignal
        {
            UID = field.Data.OwnerUID,
            ParentUID = field.Data.OwnerUID,
            Id = CompletedActionTypeEnum.MagneticFieldSpawnParticles,
            Duration = field.Data.ProductionTime,
        });
    }

    /// <summary>Ends a running production at once. Returns false if none is running.</summary>
    public bool TryEndProduction(string uid)
    {
        if (fields.FindMagneticField(uid) is not { HotSpot.FieldState: HotSpotFieldStateEnum.Production } field) return false;
        signalBus.Fire(new RemoveTimeSignal { GUID = uid, CompletedActionTypeID = CompletedActionTypeEnum.MagneticFieldSpawnParticles });
        EndProduction(field);
        return true;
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
