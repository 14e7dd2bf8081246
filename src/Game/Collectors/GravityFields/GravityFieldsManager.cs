/*
 * Runs the refill cycle of a field through the timers: BeginRespawn registers a timer under the
 * field's ID, and OnTimerEnded restores the particles when the signal for it arrives. Initialize
 * picks up empty fields that have no such timer. Buy raises a level, and StateOf and ValueOf read
 * the configuration at the current level, so each kind they are asked for needs an entry there.
 */
namespace Quenvell.Game;

/// <summary>Refills gravity fields some time after they are empty, and sells their upgrades.</summary>
public sealed class GravityFieldsManager(
    GenericFieldsManager fields, GravityFieldsUpgradesConfiguration configuration, FieldsAdapter adapter, UpgradeSale sale,
    TimeManager timers, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        foreach (var (hotSpot, _) in fields.GetHotSpotDataArray())
        {
            // Without a timer an empty field would get no signal to refill. One that is already
            // waiting keeps its timer, so its wait doesn't start over.
            if (hotSpot is { FieldType: HotSpotFieldTypeEnum.Gravity, ParticlesRemainToCollect: < 1 } && !IsRespawning(hotSpot)) BeginRespawn(hotSpot);
        }
    }

    public UpgradeState StateOf(HotSpotData field, GravityFieldsUpgradeTypeEnum upgrade) =>
        sale.StateAt(field.Place, configuration.Upgrades[upgrade], field.Level(upgrade));

    /// <summary>Buys the next level if the player can pay for it. Particles that are already there and running timers don't change.</summary>
    public void Buy(HotSpotData field, GravityFieldsUpgradeTypeEnum upgrade)
    {
        // The state is taken before the level rises, so the price is that of the current level. If
        // the payment fails, nothing changes.
        if (!sale.TryPay(StateOf(field, upgrade))) return;
        field.Level(upgrade)++;
        fields.FitToLevels(field);
        fields.SaveFieldsForce();
        // Must follow the increase, because listeners read the new level. GravityFieldTachyons,
        // for one, celebrates when TachyonSpawnLevel has become 1.
        signalBus.Fire(new UpgradeGravityFieldsSignal { GravityFieldsUpgradeType = upgrade, GUID = field.OwnerUID });
    }

    public float ValueOf(HotSpotData field, GravityFieldsUpgradeTypeEnum upgrade) => configuration.Upgrades[upgrade].ValueAt(field.Level(upgrade));

    internal void BeginRespawn(HotSpotData field) => signalBus.Fire(new RegisterTimeSignal
    {
        UID = field.OwnerUID,
        ParentUID = field.OwnerUID,
        Id = CompletedActionTypeEnum.GravityFieldRespawnParticles,
        Duration = field.RespawnTime,
    });

    private bool IsRespawning(HotSpotData field) => timers.HasTimer(field.OwnerUID, CompletedActionTypeEnum.GravityFieldRespawnParticles);

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        // The signal also reports timers of other kinds, such as those for tachyons, so both the
        // kind and the field are checked.
        if (signal.Id != CompletedActionTypeEnum.GravityFieldRespawnParticles || fields.GetHotSpotDataByGUID(signal.GUID).HotSpot is not { } field) return;
        // The capacity is read when the timer ends, not when it starts.
        field.ParticlesRemainToCollect = field.ParticlesCapacity;
        fields.SaveFields();
        adapter.RespawnParticles(field.OwnerUID);
    }
}
