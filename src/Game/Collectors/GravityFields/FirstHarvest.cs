namespace Quenvell.Game;

/// <summary>
/// Shows the player the result of a purchase: the first field that they upgrade refills at once, and so does every gravity field that gets a cosmic string.
/// </summary>
internal sealed class FirstHarvest(GenericFieldsManager fields, SignalBus signalBus, Lifetime lifetime) : IInitializable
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
        if (levels > 1) return;
        signalBus.Fire(new RemoveTimeSignal { GUID = signal.GUID, CompletedActionTypeID = Timer });
        signalBus.Fire(new RegisterTimeSignal { UID = signal.GUID, ParentUID = signal.GUID, Id = Timer, Duration = SecondsToFill });
    }

    private void OnStructureCreated(StructureCreationSignal signal)
    {
        if (signal.StructureGroupType != StructureGroupTypeEnum.ConveyorBelt) return;
        if (fields.GetHotSpotDataByGUID(signal.ParentUID ?? "").HotSpot is { FieldType: HotSpotFieldTypeEnum.Gravity } field)
            signalBus.Fire(new SpeedUpTimeSignal { Guid = field.OwnerUID, Id = Timer });
    }
}
