namespace Quenvell.Game;

/// <summary>Creates tachyons in upgraded gravity fields from time to time. The player receives a tachyon when they visit the field.</summary>
public sealed class GravityFieldTachyons(
    GenericFieldsManager fields, GravityFieldsManager gravityFields, TimeManager timers, SignalBus signalBus, Waits waits, Lifetime lifetime)
    : IInitializable
{
    /// <summary>Fields can overlap, so the player may be at several at once.</summary>
    private readonly HashSet<string> _visited = [];

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, lifetime);
        signalBus.Subscribe<UpgradeGravityFieldsSignal>(OnUpgraded, lifetime);
        foreach (var (field, _) in fields.GetHotSpotDataArray())
        {
            if (field is { TachyonSpawnLevel: > 0, IsTachyonSpawned: false } && !HasTimer(field)) BeginWait(field);
        }
    }

    private bool HasTimer(HotSpotData field) => timers.HasTimer(field.OwnerUID, CompletedActionTypeEnum.TachyonSpawn);

    private void BeginWait(HotSpotData field) => signalBus.Fire(new RegisterTimeSignal
    {
        UID = field.OwnerUID,
        Id = CompletedActionTypeEnum.TachyonSpawn,
        Duration = gravityFields.ValueOf(field, GravityFieldsUpgradeTypeEnum.TachyonSpawn),
    });

    /// <summary>Removes the tachyon before paying it, and saves both together, so that the player can't receive it twice.</summary>
    private void Give(HotSpotData field)
    {
        if (!field.IsTachyonSpawned) return;
        field.IsTachyonSpawned = false;
        BeginWait(field);
        signalBus.Fire(ResourceSignal.Add(ResourceTypeEnum.Tachyon, 1));
        signalBus.PlaySound(AudioClipTypeEnum.StarCoreCollectSound);
        fields.SaveFieldsForce();
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.TachyonSpawn || fields.GetHotSpotDataByGUID(signal.GUID).HotSpot is not { } field) return;
        field.IsTachyonSpawned = true;
        fields.SaveFieldsForce();
        if (_visited.Contains(field.OwnerUID)) waits.Start(() => GiveSoon(field));
    }

    /// <summary>Waits a moment, so that the player sees the tachyon in the field before they receive it.</summary>
    private async Task GiveSoon(HotSpotData field)
    {
        await waits.Milliseconds(133, lifetime);
        if (_visited.Contains(field.OwnerUID)) Give(field);
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType != GameEntityTypeEnum.GravityField) return;
        if (signal.HasEntered)
        {
            _visited.Add(signal.UID);
            if (fields.GetHotSpotDataByGUID(signal.UID).HotSpot is { } field) Give(field);
        }
        else
        {
            _visited.Remove(signal.UID);
        }
    }

    /// <summary>Restarts the timer if the new interval is shorter than the time that is left.</summary>
    private void OnUpgraded(UpgradeGravityFieldsSignal signal)
    {
        if (signal.GravityFieldsUpgradeType != GravityFieldsUpgradeTypeEnum.TachyonSpawn) return;
        if (fields.GetHotSpotDataByGUID(signal.GUID).HotSpot is not { } field) return;
        if (field.TachyonSpawnLevel == 1) Celebrate(field);
        if (field.IsTachyonSpawned) return;
        var left = timers.SecondsLeft(field.OwnerUID, CompletedActionTypeEnum.TachyonSpawn);
        if (HasTimer(field) && left <= gravityFields.ValueOf(field, GravityFieldsUpgradeTypeEnum.TachyonSpawn)) return;
        signalBus.Fire(new RemoveTimeSignal { GUID = field.OwnerUID, CompletedActionTypeID = CompletedActionTypeEnum.TachyonSpawn });
        BeginWait(field);
    }

    /// <summary>Closes the window and plays an effect at the field, since the upgrade has unlocked something new.</summary>
    private void Celebrate(HotSpotData field)
    {
        signalBus.Fire(WindowSignal.Close(WindowTypeEnum.GravityFieldsUpgradeWindow));
        signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.BuildSphere, Place = field.Place });
        signalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
    }
}
