namespace Quenvell.Game;

/// <summary>
/// Runs the gluon fields. Each is fed until its storage is full, produces for a while and waits until its products are collected. Supplies that arrive
/// meanwhile go into its stock, from which the next production starts.
/// </summary>
public sealed class MagneticFieldsManager(
    GenericFieldsManager fields, MagneticFieldUpgrades upgrades, GravitonMediator gravitons, FieldsAdapter adapter, ResourcesMediator wallet,
    TutorialManager tutorials, EntropyManager entropy, TimeManager timers, World world, SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable, IParticleOwner
{
    private bool _isChanged;
    private bool _isUnlocked;

    /// <summary>Whether the player can use gluon fields. This begins when they roll the first number or complete the lesson about it.</summary>
    public bool IsUnlocked =>
        _isUnlocked = _isUnlocked || entropy.VantorPlayerNumber > 1 || tutorials.IsTutorialDone(TutorialTypeEnum.UnlockVantorNumberTutorial);

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<MagneticFieldsUnlockSignal>(() => _isUnlocked = true, lifetime);
        foreach (var field in fields.GetAllMagneticFields())
        {
            if (fields.GetHotSpotDataByGUID(field.OwnerUID) is not ({ } hotSpot, var layer)) continue;
            upgrades.FitToLevels(hotSpot, field);
            if (hotSpot.FieldState != HotSpotFieldStateEnum.Production) continue;
            if (!timers.HasTimer(field.OwnerUID, CompletedActionTypeEnum.MagneticFieldSpawnParticles))
                EndProduction(hotSpot, layer);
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
            var field = all[i];
            if (field.FullStorages == 0
                || fields.GetHotSpotDataByGUID(field.OwnerUID).HotSpot is not { FieldState: HotSpotFieldStateEnum.DeliveryResources } hotSpot)
            {
                continue;
            }

            field.FullStorages--;
            BeginProduction(hotSpot, field);
            return;
        }
    }

    /// <summary>Returns whether the player must feed the field. Cosmic strings feed fields as well.</summary>
    public bool NeedsFeeding(string uid) =>
        IsUnlocked && fields.GetHotSpotDataByGUID(uid).HotSpot is { WaitsForSupplies: true }
        && gravitons.GetGravitonOn(uid) is not { HasConveyorBelt: true };

    /// <summary>Returns whether the field has room for something in the player's wallet.</summary>
    public bool CanFeed(string uid)
    {
        if (Find(uid) is not var (hotSpot, field, layer) || field.GetFreeStorages(hotSpot) == 0) return false;
        foreach (var resource in HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic))
        {
            if (field.GetMissing(hotSpot, resource) > 0 && wallet.CheckIfPlayerHasRequiredResource(resource, 1)) return true;
        }

        return false;
    }

    /// <summary>Fills one storage from the wallet as far as possible, and returns what was taken.</summary>
    public Dictionary<ResourceTypeEnum, int> FeedFromWallet(string uid)
    {
        var portion = new Dictionary<ResourceTypeEnum, int>();
        if (Find(uid) is not var (hotSpot, field, layer) || field.GetFreeStorages(hotSpot) == 0) return portion;
        foreach (var resource in HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic))
        {
            var amount = (int)Math.Min(field.GetMissing(hotSpot, resource), wallet.ReturnResourceValue(resource));
            if (amount > 0) portion[resource] = amount;
        }

        return portion.Count > 0 && wallet.TryPay(portion) ? Feed(uid, portion) : [];
    }

    /// <summary>Fills the storage of a waiting field for free.</summary>
    public void FillUp(string uid)
    {
        if (Find(uid) is var (hotSpot, field, _) && field.IsWaiting(hotSpot)) Store(hotSpot, field);
    }

    public void GetRoom(string uid, Dictionary<ResourceTypeEnum, int> room)
    {
        room.Clear();
        if (Find(uid) is not var (hotSpot, field, layer) || field.GetFreeStorages(hotSpot) is not (> 0 and var free)) return;
        foreach (var resource in HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic))
            room[resource] = field.GetMissing(hotSpot, resource) + (free - 1) * hotSpot.ParticlesCapacity;
    }

    public Dictionary<ResourceTypeEnum, int> Feed(string uid, Dictionary<ResourceTypeEnum, int> offered)
    {
        var taken = new Dictionary<ResourceTypeEnum, int>();
        if (Find(uid) is not var (hotSpot, field, layer)) return taken;
        var required = HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic);
        while (field.GetFreeStorages(hotSpot) > 0)
        {
            var isFull = true;
            foreach (var resource in required)
            {
                var amount = Math.Min(field.GetMissing(hotSpot, resource), offered.GetValueOrDefault(resource) - taken.GetValueOrDefault(resource));
                if (amount > 0)
                {
                    CollectionUtils.AddValueToResources(field.ResourcesInStorage, resource, amount);
                    CollectionUtils.AddValueToResources(taken, resource, amount);
                }

                isFull &= field.GetMissing(hotSpot, resource) == 0;
            }

            if (!isFull) break;
            Store(hotSpot, field);
        }

        if (taken.Count > 0) fields.SaveFields();
        return taken;
    }

    /// <summary>
    /// Removes full storages from the stock that a graviton has used up during the player's absence. A field without a stock loses its last products instead,
    /// and waits for supplies.
    /// </summary>
    /// <param name="count">Number of storages that were used up.</param>
    public void RemoveStoragesCount(string uid, int count)
    {
        if (count == 0 || Find(uid) is not var (hotSpot, field, _)) return;
        field.FullStorages = Math.Max(0, field.FullStorages - count);
        if (field.StorageCount == 0 && hotSpot.FieldState == HotSpotFieldStateEnum.CollectProducts)
        {
            hotSpot.FieldState = HotSpotFieldStateEnum.DeliveryResources;
            hotSpot.ParticlesRemainToCollect = 0;
            foreach (var particle in world.Query<HotSpotParticleComponentData, ParticleComponentData>().InOrder())
            {
                if (world.Get<HotSpotParticleComponentData>(particle).OwnerUID == uid) world.Destroy(particle);
            }
        }

        fields.SaveFieldsForce();
    }

    void IParticleOwner.NoteCollected(Entity particle)
    {
        if (!world.TryGet<HotSpotParticleComponentData>(particle, out var owned) || owned.HotSpotFieldType != HotSpotFieldTypeEnum.Magnetic) return;
        if (fields.GetHotSpotDataByGUID(owned.OwnerUID).HotSpot is not { ParticlesRemainToCollect: > 0 } hotSpot) return;
        _isChanged = true;
        if (--hotSpot.ParticlesRemainToCollect == 0) hotSpot.FieldState = HotSpotFieldStateEnum.DeliveryResources;
    }

    void IParticleOwner.ReportCollected()
    {
        if (_isChanged) fields.SaveFields();
        _isChanged = false;
    }

    private (HotSpotData HotSpot, MagneticFieldData Field, LayerTypeEnum Layer)? Find(string uid) =>
        fields.GetMagneticFieldDataByGUID(uid) is { } field && fields.GetHotSpotDataByGUID(uid) is ({ } hotSpot, var layer) ? (hotSpot, field, layer) : null;

    /// <summary>Starts a production with the full storage, or adds the storage to the stock if the field is busy.</summary>
    private void Store(HotSpotData hotSpot, MagneticFieldData field)
    {
        field.ResourcesInStorage.Clear();
        if (!field.IsWaiting(hotSpot))
        {
            field.FullStorages++;
            return;
        }

        BeginProduction(hotSpot, field);
        signalBus.Fire<GluonFieldFillSignal>();
    }

    private void BeginProduction(HotSpotData hotSpot, MagneticFieldData field)
    {
        hotSpot.FieldState = HotSpotFieldStateEnum.Production;
        fields.SaveFieldsForce();
        signalBus.Fire(new RegisterTimeSignal
        {
            UID = hotSpot.OwnerUID,
            ParentUID = hotSpot.OwnerUID,
            Id = CompletedActionTypeEnum.MagneticFieldSpawnParticles,
            Duration = upgrades.ValueOf(field, MagneticFieldsUpgradeTypeEnum.ProductionTime),
        });
    }

    private void EndProduction(HotSpotData hotSpot, LayerTypeEnum layer)
    {
        var kinds = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic).Length;
        hotSpot.FieldState = HotSpotFieldStateEnum.CollectProducts;
        hotSpot.ParticlesRemainToCollect = kinds * hotSpot.ParticlesCapacity;
        fields.SaveFields();
        signalBus.Fire(new ProduceQuestSignal { Value = hotSpot.ParticlesRemainToCollect, LayerType = layer });
        adapter.RespawnParticles(hotSpot.OwnerUID);
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.MagneticFieldSpawnParticles) return;
        if (fields.GetHotSpotDataByGUID(signal.GUID) is ({ FieldState: HotSpotFieldStateEnum.Production } hotSpot, var layer)) EndProduction(hotSpot, layer);
    }
}
