namespace Quenvell.Game;

/// <summary>Counts what is left in gravity fields, lets them refill in time, and sells their upgrades.</summary>
public sealed class GravityFieldsManager(
    GenericFieldsManager fields, GravityFieldsUpgradesConfiguration configuration, FieldsAdapter adapter, UpgradeSale sale, TimeManager timers, World world,
    SignalBus signalBus, Lifetime lifetime)
    : IInitializable, IParticleOwner
{
    private bool _isChanged;

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        foreach (var (hotSpot, _) in fields.GetHotSpotDataArray())
        {
            if (hotSpot.FieldType != HotSpotFieldTypeEnum.Gravity) continue;
            FitToLevels(hotSpot);
            if (hotSpot.ParticlesRemainToCollect < 1 && !IsRespawning(hotSpot)) BeginRespawn(hotSpot);
        }
    }

    public IUpgradeLevels Levels(GravityFieldsUpgradeTypeEnum upgrade) => configuration.Upgrades[upgrade];

    /// <summary>The price of the level after the given one.</summary>
    public int QuarkCost(HotSpotData field, GravityFieldsUpgradeTypeEnum upgrade, int level) =>
        sale.QuarkCostAt(field.Place, Levels(upgrade), level);

    /// <summary>The player can pay one of its upgrades.</summary>
    public bool CanUpgrade(HotSpotData field)
    {
        foreach (var (upgrade, levels) in configuration.Upgrades)
            if (sale.CanBuy(levels, field.Level(upgrade), QuarkCost(field, upgrade, field.Level(upgrade)))) return true;

        return false;
    }

    /// <summary>What its cheapest next level costs in quarks; 0 if it has them all.</summary>
    public int CheapestUpgrade(HotSpotData field)
    {
        var least = int.MaxValue;
        foreach (var upgrade in configuration.Upgrades.Keys)
            if (Levels(upgrade).CanAdvance(field.Level(upgrade))) least = Math.Min(least, QuarkCost(field, upgrade, field.Level(upgrade)));

        return least == int.MaxValue ? 0 : least;
    }

    /// <summary>Buys the next level, if the player can pay it. What the field holds and the times that run stay as they are.</summary>
    public void Buy(HotSpotData field, GravityFieldsUpgradeTypeEnum upgrade)
    {
        ref var level = ref field.Level(upgrade);
        if (!sale.TryPay(Levels(upgrade), level, QuarkCost(field, upgrade, level))) return;
        level++;
        FitToLevels(field);
        fields.SaveFieldsForce();
        signalBus.Fire(new UpgradeGravityFieldsSignal { GravityFieldsUpgradeType = upgrade, GUID = field.OwnerUID });
    }

    /// <summary>What an upgrade is worth at the level that the field has.</summary>
    public float ValueOf(HotSpotData field, GravityFieldsUpgradeTypeEnum upgrade) => Levels(upgrade).ValueAt(field.Level(upgrade));

    void IParticleOwner.NoteCollected(Entity particle)
    {
        if (!world.TryGet<HotSpotParticleComponentData>(particle, out var owned) || owned.HotSpotFieldType != HotSpotFieldTypeEnum.Gravity) return;
        if (fields.GetHotSpotDataByGUID(owned.OwnerUID).HotSpot is not { ParticlesRemainToCollect: > 0 } field) return;
        _isChanged = true;
        if (--field.ParticlesRemainToCollect == 0) BeginRespawn(field);
    }

    void IParticleOwner.ReportCollected()
    {
        if (_isChanged) fields.SaveFields();
        _isChanged = false;
    }

    /// <summary>What a level is worth may also change with a new version.</summary>
    private void FitToLevels(HotSpotData field)
    {
        field.ParticlesCapacity = MathUtils.GetParticlesAmountBasedOnRadius(field.Radius) + (int)ValueOf(field, GravityFieldsUpgradeTypeEnum.SpawnAmount);
        field.RespawnTime = ValueOf(field, GravityFieldsUpgradeTypeEnum.RespawnTime);
    }

    private bool IsRespawning(HotSpotData field) =>
        timers.GetTimeDataByGUIDAndCompletedActionType(field.OwnerUID, CompletedActionTypeEnum.GravityFieldRespawnParticles) is not null;

    private void BeginRespawn(HotSpotData field) => signalBus.Fire(new RegisterTimeSignal
    {
        UID = field.OwnerUID,
        ParentUID = field.OwnerUID,
        Id = CompletedActionTypeEnum.GravityFieldRespawnParticles,
        Duration = ValueOf(field, GravityFieldsUpgradeTypeEnum.RespawnTime),
    });

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.GravityFieldRespawnParticles || fields.GetHotSpotDataByGUID(signal.GUID).HotSpot is not { } field) return;
        field.ParticlesRemainToCollect = field.ParticlesCapacity;
        fields.SaveFields();
        adapter.RespawnParticles(field.OwnerUID);
    }
}
