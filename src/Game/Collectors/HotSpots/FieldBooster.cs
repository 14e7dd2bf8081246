namespace Quenvell.Game;

/// <summary>Sells the boost of a field. For a minute, all timers of the field and of its graviton run twice as fast.</summary>
public sealed class FieldBooster(
    GenericFieldsManager fields, ResourcesMediator wallet, TimeManager timers, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    /// <summary>Price of a boost.</summary>
    public const int Tachyons = 1;

    private const double Seconds = 60;
    private const double Factor = 2;

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        // A boost whose timer is missing in the save would never end and would prevent another one.
        foreach (var (field, _) in fields.GetHotSpotDataArray())
        {
            if (!timers.HasTimer(field.OwnerUID, CompletedActionTypeEnum.HotSpotBoostRealTimer))
                field.AppliedBoosterIndex = 0;
        }
    }

    /// <summary>Does nothing if the field is already boosted or the player has no tachyon.</summary>
    public void Boost(HotSpotData field)
    {
        if (field.AppliedBoosterIndex != 0 || !wallet.TryPay(ResourceTypeEnum.Tachyon, Tachyons)) return;
        field.AppliedBoosterIndex = 1;
        signalBus.Fire(new BoostTimeSignal { ParentUID = field.OwnerUID, Duration = Seconds, Value = Factor });

        // Without a parent UID, since the boost would otherwise speed up its own timer.
        signalBus.Fire(new RegisterTimeSignal { UID = field.OwnerUID, Id = CompletedActionTypeEnum.HotSpotBoostRealTimer, Duration = Seconds });
        signalBus.PlaySound(AudioClipTypeEnum.BoosterUp);
        fields.SaveFieldsForce();
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.HotSpotBoostRealTimer || fields.GetHotSpotDataByGUID(signal.GUID).HotSpot is not { } field) return;
        field.AppliedBoosterIndex = 0;
        fields.SaveFields();
    }
}
