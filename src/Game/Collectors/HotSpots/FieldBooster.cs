namespace Quenvell.Game;

/// <summary>Sells the boost of a field: for a minute all of its times pass twice as fast, those of its graviton too.</summary>
public sealed class FieldBooster(
    GenericFieldsManager fields, ResourcesMediator resources, TimeManager timers, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    /// <summary>What it costs.</summary>
    public const int Tachyons = 1;

    private const double Seconds = 60;
    private const double Factor = 2;

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        // One whose timer is lost would never end, and no other could be bought.
        foreach (var (field, _) in fields.GetHotSpotDataArray())
        {
            if (timers.GetTimeDataByGUIDAndCompletedActionType(field.OwnerUID, CompletedActionTypeEnum.HotSpotBoostRealTimer) is null)
                field.AppliedBoosterIndex = 0;
        }
    }

    /// <summary>One boost at a time, for one tachyon.</summary>
    public void Boost(HotSpotData field)
    {
        if (field.AppliedBoosterIndex != 0 || !resources.TryPay(ResourceTypeEnum.Tachyon, Tachyons)) return;
        field.AppliedBoosterIndex = 1;
        signalBus.Fire(new BoostTimeSignal { ParentUID = field.OwnerUID, Duration = Seconds, Value = Factor });

        // It has no parent, so that the boost does not shorten itself.
        signalBus.Fire(new RegisterTimeSignal { UID = field.OwnerUID, Id = CompletedActionTypeEnum.HotSpotBoostRealTimer, Duration = Seconds });
        signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.BoosterUp });
        fields.SaveFieldsForce();
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.HotSpotBoostRealTimer || fields.GetHotSpotDataByGUID(signal.GUID).HotSpot is not { } field) return;
        field.AppliedBoosterIndex = 0;
        fields.SaveFields();
    }
}
