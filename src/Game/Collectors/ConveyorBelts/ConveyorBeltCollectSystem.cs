namespace Quenvell.Game;

/// <summary>Once a second, empties the gravitons that have a cosmic string and sends supplies to their gluon fields.</summary>
public sealed class ConveyorBeltCollectSystem(
    ConveyorBeltManager belts, GravitonManager gravitons, MagneticFieldsMediator fields, HotSpotGetterManager hotSpots, ResourcesMediator wallet,
    LayersModel layers, ECSManagerSystem world, GameTime time, TimeProvider clock, SignalBus signalBus) : ITickable
{
    private const float TimeToCollect = 1;

    private readonly Dictionary<ResourceTypeEnum, int> _load = [];
    private float _due;
    private int _next;

    /// <summary>The strings take turns within the second, so that no tick takes long.</summary>
    public void Tick()
    {
        if (!world.IsWorldReady) return;
        for (_due += belts.ConveyorBeltDataList.Count * time.Delta / TimeToCollect; _due >= 1; _due--)
        {
            _next = (_next + 1) % belts.ConveyorBeltDataList.Count;
            if (gravitons.GetGravitonDataByGUID(belts.ConveyorBeltDataList[_next].ParentUID) is not { } graviton) continue;
            if (graviton.CountStored() > 0) Empty(graviton);
            Supply(graviton);
        }
    }

    private void Empty(GravitonData graviton)
    {
        var load = graviton.ResourcesInStorage
            .Where(pair => pair.Value > 0 && layers.ParticleTypeByResourceTypeLookup.ContainsKey(pair.Key))
            .ToDictionary(static pair => pair.Key, pair => Math.Min(pair.Value, graviton.StorageCapacity));
        Send(graviton, ConveyorOperationTypeEnum.PushResources, load);
        signalBus.Fire(new GravitonStorageUnloadSignal { GravitonUID = graviton.UID, ResourcesToUpdate = load });
    }

    /// <summary>
    /// Sends the supplies for one production as soon as the wallet has all of them. The next load follows when the field waits again, also if the last one
    /// wasn't enough because the field has been upgraded meanwhile.
    /// </summary>
    private void Supply(GravitonData graviton)
    {
        if (hotSpots.GetHotSpotFieldByUID(graviton.ParentUID) is not { FieldType: HotSpotFieldTypeEnum.Magnetic } field || IsOnItsWay(graviton.UID)) return;
        if (graviton.ResourcesSent && !field.WaitsForSupplies) return;
        fields.GetRoom(field.OwnerUID, _load);
        foreach (var resource in _load.Keys) _load[resource] = Math.Min(_load[resource], field.ParticlesCapacity);
        if (_load.Count == 0 || !wallet.CheckIfPlayerHasRequiredResources(_load)) return;
        Send(graviton, ConveyorOperationTypeEnum.PullResources, _load);
        graviton.ResourcesSent = true;
    }

    private bool IsOnItsWay(string receiver)
    {
        foreach (var packet in belts.ConveyorBeltResourcesPackets) if (packet.ReceiverUID == receiver) return true;
        return false;
    }

    private void Send(GravitonData graviton, ConveyorOperationTypeEnum operation, Dictionary<ResourceTypeEnum, int> load) =>
        signalBus.Fire(new ConveyorBeltOperationSignal
        {
            ConveyorOwnerUID = graviton.UID,
            OperationType = operation,
            OperationTimestamp = clock.GetUtcNow().UtcDateTime,
            Particles = [.. load.SelectMany(pair => Enumerable.Repeat(layers.ParticleTypeByResourceTypeLookup[pair.Key], pair.Value))],
        });
}
