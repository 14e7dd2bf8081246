namespace Quenvell.Game;

/// <summary>The first field that the player improves fills up at once, so that he sees what he has paid for.</summary>
internal sealed class FirstHarvest(GenericFieldsManager fields, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    /// <summary>Until he sees the field again.</summary>
    private const double SecondsToFill = 1.5;

    public void Initialize() => signalBus.Subscribe<UpgradeGravityFieldsSignal>(OnUpgrade, lifetime);

    private void OnUpgrade(UpgradeGravityFieldsSignal signal)
    {
        const CompletedActionTypeEnum timer = CompletedActionTypeEnum.GravityFieldRespawnParticles;
        var levels = fields.GetHotSpotDataArray().Sum(static field => field.HotSpot.SpawnAmountLevel + field.HotSpot.RespawnTimeLevel);
        if (levels > 1) return;
        signalBus.Fire(new RemoveTimeSignal { GUID = signal.GUID, CompletedActionTypeID = timer });
        signalBus.Fire(new RegisterTimeSignal { UID = signal.GUID, ParentUID = signal.GUID, Id = timer, Duration = SecondsToFill });
    }
}
