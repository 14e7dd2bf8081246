namespace Quenvell.Game;

/// <summary>
/// Shows the player the result of a purchase: the first field that they upgrade refills at once, as does each field that gets a graviton, and every
/// new cosmic string of a gravity field has a load to carry.
/// </summary>
internal sealed class FirstHarvest(GenericFieldsManager fields, GravitonMediator gravitons, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private const CompletedActionTypeEnum Timer = CompletedActionTypeEnum.GravityFieldRespawnParticles;

    /// <summary>Gives the player time to look back at the field.</summary>
    private const double SecondsToFill = 1.5;

    public void Initialize()
    {
        signalBus.Subscribe<UpgradeGravityFieldsSignal>(OnUpgrade, lifetime);
        signalBus.Subscribe<StructureCreationSignal>(OnStructureCreated, lifetime);
    }

    private void OnUpgrade(UpgradeGravityFieldsSignal signal)
    {
        var levels = fields.GetHotSpotDataArray().Sum(static field => field.HotSpot.SpawnAmountLevel + field.HotSpot.RespawnTimeLevel);
        if (levels <= 1) FillSoon(signal.GUID);
    }

    private void FillSoon(string field)
    {
        signalBus.Fire(new RemoveTimeSignal { GUID = field, CompletedActionTypeID = Timer });
        signalBus.Fire(new RegisterTimeSignal { UID = field, ParentUID = field, Id = Timer, Duration = SecondsToFill });
    }

    private void OnStructureCreated(StructureCreationSignal signal)
    {
        var (field, layer) = fields.GetHotSpotDataByGUID(signal.ParentUID ?? "");
        if (field is not { FieldType: HotSpotFieldTypeEnum.Gravity }) return;
        if (signal.StructureGroupType == StructureGroupTypeEnum.Graviton) FillSoon(field.OwnerUID);
        if (signal.StructureGroupType != StructureGroupTypeEnum.ConveyorBelt || field.ParticlesRemainToCollect > 0) return;
        if (gravitons.GetGravitonOn(field.OwnerUID) is { } graviton) Load(graviton, field, layer);
    }

    /// <summary>The load sets off over the string at once.</summary>
    private void Load(GravitonData graviton, HotSpotData field, LayerTypeEnum layer)
    {
        var product = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Gravity)[0];
        signalBus.Fire(new GravitonStorageCollectSignal
        {
            GravitonUID = graviton.UID,
            ResourcesToStorage = new Dictionary<ResourceTypeEnum, int> { [product] = field.ParticlesCapacity },
        });
    }
}
