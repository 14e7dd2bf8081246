/*
 * Collects danger from signals and turns it into damage in Tick. Particle hits add up in _hits and
 * are applied on the next running tick, while nearby stars are kept by their id and burn once per
 * interval. Both go through Hurt, which changes the health and then reports the damage.
 */
namespace Quenvell.Game;

/// <summary>Turns hits by particles and the heat of stars into damage. Stars cause damage every second while the player is near.</summary>
public sealed class PlayerDamageManager(
    DamageConfigurationSO configuration, PlayerHealthManager health, StarMediator stars, PlayerHolds holds, SignalBus signalBus,
    GameTime time, Lifetime lifetime) : IInitializable, ITickable
{
    private const float SecondsBetweenLosses = 1;

    private readonly Dictionary<string, StructureTypeEnum> _starsNearby = [];
    private int _hits;
    private float _secondsToLoss = SecondsBetweenLosses;

    public void Initialize()
    {
        signalBus.Subscribe<StarDamageSignal>(OnStar, lifetime);
        signalBus.Subscribe<ParticleDamageSignal>(OnParticles, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Forget, lifetime);
        signalBus.Subscribe<SpaceSignal>(Forget, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(Forget, lifetime);
    }

    public void Tick()
    {
        // While time stands still, collected hits stay in _hits for a later tick.
        if (time.Delta == 0) return;
        // Hits during safety are dropped, not counted later.
        var hits = _hits;
        _hits = 0;
        Hurt(DamageSourceTypeEnum.Particle, hits);
        _secondsToLoss -= time.Delta;
        if (_secondsToLoss > 0) return;
        // The overshoot is discarded: a tick of 2.5 seconds causes one loss by stars, not two.
        _secondsToLoss = SecondsBetweenLosses;
        Hurt(DamageSourceTypeEnum.Star, DamageByStars());
    }

    private int DamageByStars()
    {
        var damage = 0;
        foreach (var (uid, kind) in _starsNearby)
        {
            // An exploded star causes no damage.
            if (stars.GetDataFromSave(uid) is not { CurrentStarState: StarStateEnum.Build or StarStateEnum.Life }) continue;
            // The fraction is cut off for each star: a factor of 0.5 on 5 damage gives 2, so two
            // such stars cost 4. A kind without an entry costs 0.
            damage += (int)(configuration.ConstantDamageInterval * configuration.StarDamageData.GetValueOrDefault(kind).DamagePerSecond);
        }

        return damage;
    }

    private void Hurt(DamageSourceTypeEnum source, int damage)
    {
        if (damage < 1 || holds.IsHeld(PlayerHoldEnum.Damage) || health.IsDead) return;
        // The health changes before the report, because listeners such as HealthText read the
        // health to judge whether it is low.
        signalBus.Fire(new ChangePlayerHealthSignal { HealthValue = -damage });
        signalBus.Fire(new ReceivedDamageSignal(source, damage));
    }

    /// <summary>
    /// Without this, stars registered before a layer change would burn on until an Exit arrived for
    /// each.
    /// </summary>
    private void Forget()
    {
        _starsNearby.Clear();
        _hits = 0;
    }

    private void OnParticles(ParticleDamageSignal signal)
    {
        foreach (var (resource, count) in signal.ResourceDictionary)
            _hits += count * configuration.ParticleDamageData.GetValueOrDefault(resource).Damage;
    }

    private void OnStar(StarDamageSignal signal)
    {
        if (signal.ActionType == GameEntityProximityDetectionActionTypeEnum.Enter) _starsNearby[signal.StarGuid] = signal.StarType;
        else if (signal.ActionType == GameEntityProximityDetectionActionTypeEnum.Exit) _starsNearby.Remove(signal.StarGuid);
    }
}
