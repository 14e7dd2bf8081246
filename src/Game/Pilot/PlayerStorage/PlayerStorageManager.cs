namespace Quenvell.Game;

/// <summary>
/// Keeps what the player has collected and not yet brought home. It is the only place for this data, so check <see cref="FreeSpace"/> before collecting.
/// </summary>
public sealed class PlayerStorageManager(
    SignalBus signalBus, Lifetime lifetime, UpgradesManager upgrades, TutorialManager tutorials, StructureMediator structures, PlayerHolds holds,
    GlobalBoosters boosters, GameTime time, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Storage, SaveKeysEnum.PlayerStorageManager), IInitializable
{
    /// <summary>In the last seconds of a booster, players should bring home what they have.</summary>
    internal const double SecondsToHurry = 20;

    private const double SecondsToShow = 5;

    /// <summary>Share from which the storage counts as nearly full, since a flight to another field isn't worth it.</summary>
    private const float NearlyFull = 0.9f;

    private static readonly ResourceTypeEnum[] Resources = [.. Enum.GetValues<ResourceTypeEnum>().Where(static resource => resource != ResourceTypeEnum.None)];

    /// <summary>Resources that drift everywhere, so that the player loses little if they give way.</summary>
    private static readonly ResourceTypeEnum[] Common = [.. Resources.Where(Shortages.CanCatch)];

    [SaveField] private Dictionary<ResourceTypeEnum, int> _playerStorage = [];

    // Also saved here, so that losing the file with the lessons doesn't delete the load.
    [SaveField] private bool _isWelcomeTutorialDone;
    private double _changedAt;
    private long _refusedIn = -2;
    private (ResourceTypeEnum Resource, int Amount) _preferred;

    /// <summary>The storage itself, not a copy.</summary>
    public Dictionary<ResourceTypeEnum, int> PlayerStorage => _playerStorage;

    public int PlayerStorageCapacity => (int)upgrades.GetUpgradeValue(UpgradeTypeEnum.StorageCapacity);

    public int ParticlesInPlayerStorageCount
    {
        get
        {
            var count = 0;
            foreach (var amount in _playerStorage.Values) count += amount;
            return count;
        }
    }

    public int FreeSpace => Math.Max(0, PlayerStorageCapacity - ParticlesInPlayerStorageCount);

    /// <summary>Whether there is room for what the player must collect, if other particles give way.</summary>
    public bool HasRoomForPreferred => _preferred.Amount > 0 && FreeSpace + GivingWayTo(_preferred.Resource) >= _preferred.Amount;

    /// <summary>The resource for which other particles give way, or None.</summary>
    public ResourceTypeEnum Preferred => GivingWayTo(_preferred.Resource) > 0 ? _preferred.Resource : ResourceTypeEnum.None;

    /// <summary>Whether there are particles within the player's reach that find no room.</summary>
    public bool IsRefusing => time.Tick - _refusedIn <= 1;

    /// <summary>Whether the player should bring the load home.</summary>
    public bool IsNearlyFull => CurrentStorageCapacityRatio >= NearlyFull;

    /// <summary>Whether a booster runs for long enough to fill the storage before the player brings the load home.</summary>
    public bool IsWorthFilling => !IsNearlyFull && boosters.SecondsLeft > SecondsToHurry;

    /// <summary>Whether the player can neither collect nor unload at the moment.</summary>
    public bool BlockResourceGameInteractions => holds.IsHeld(PlayerHoldEnum.Storage | PlayerHoldEnum.Pointer);

    /// <summary>Used share of the storage, from 0 to 1, even if it has taken more than fits.</summary>
    public float CurrentStorageCapacityRatio => Math.Min(1, (float)ParticlesInPlayerStorageCount / PlayerStorageCapacity);

    /// <summary>Whether particles have been added in the last few seconds.</summary>
    public bool IsGrowing => time.Elapsed - _changedAt < SecondsToShow;

    public void Initialize()
    {
        signalBus.Subscribe<PlayerRespawnSignal>(OnRespawn, lifetime);
        LoadFields();
        _changedAt = time.Elapsed;
        if (_playerStorage.Count > 0 && (_isWelcomeTutorialDone || tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial))) return;
        ClearPlayerStorage();
        Save(force: false);
    }

    /// <summary>Lets common particles give way to this resource while the storage is full, for this amount but at most half of the storage.</summary>
    public void Prefer(ResourceTypeEnum resource, int amount) => _preferred = (resource, 0 * amount);

    /// <summary>How many particles in the storage would give way to this resource.</summary>
    public int GivingWayTo(ResourceTypeEnum resource)
    {
        if (_preferred.Amount == 0 || resource != _preferred.Resource) return 0;
        var load = 0;
        foreach (var common in Common) load += _playerStorage.GetValueOrDefault(common);
        return Math.Min(_preferred.Amount, load);
    }

    /// <summary>Called in every tick in which particles within the player's reach find no room.</summary>
    public void NoteRefusal() => _refusedIn = time.Tick;

    /// <summary>What the load would add to the player's balance now, including a booster.</summary>
    public double GainAtHome(ResourceTypeEnum resource) => boosters.Boost(resource, _playerStorage.GetValueOrDefault(resource));

    /// <summary>Stores collected particles. The caller must make sure that there is room for them, or that others give way.</summary>
    public void UpdatePlayerStorage(Dictionary<ResourceTypeEnum, int> particles)
    {
        signalBus.Fire(new VibrationSignal { VibrationForce = VibrationForceEnum.SlightVibration });
        if ((particles.ContainsKey(ResourceTypeEnum.Hydrogen) || particles.ContainsKey(ResourceTypeEnum.Helium))
            && !structures.IsStructureKnown(StructureTypeEnum.HealingStructure))
        {
            signalBus.Fire(new TutorialSignal(TutorialTypeEnum.FirstDamageTutorial));
        }

        foreach (var (resource, amount) in particles) CollectionUtils.AddValueToResources(_playerStorage, resource, amount);
        GiveWay(particles.GetValueOrDefault(_preferred.Resource));
        Save(force: false);
        _changedAt = time.Elapsed;
        signalBus.Fire(new ParticleDamageSignal(particles));
        signalBus.Fire(new PlayerStorageCollectSignal { Resources = particles });
    }

    /// <summary>Adds the load to the player's balance and empties the storage. Returns the load, so that the caller can show it.</summary>
    public Dictionary<ResourceTypeEnum, int> UnloadPlayerStorage()
    {
        var load = GetLoad();
        if (load.Count == 0) return load;
        signalBus.Fire(ResourcesSignal.Add(load));
        signalBus.Fire(new ExperienceSignal { Experience = ParticlesInPlayerStorageCount });
        signalBus.Fire(new PlayerStorageUnloadSignal { Resources = load });
        ClearPlayerStorage();
        Save(force: false);
        return load;
    }

    /// <summary>A copy of the storage without resources that aren't there.</summary>
    public Dictionary<ResourceTypeEnum, int> GetLoad() => _playerStorage.Where(static pair => pair.Value > 0).ToDictionary();

    /// <summary>Drops common particles if the storage is too full after this many of the preferred resource were added.</summary>
    private void GiveWay(int added)
    {
        var excess = Math.Min(added, ParticlesInPlayerStorageCount - PlayerStorageCapacity);
        foreach (var resource in Common)
        {
            var dropped = Math.Clamp(excess, 0, _playerStorage.GetValueOrDefault(resource));
            if (dropped == 0) continue;
            _playerStorage[resource] -= dropped;
            excess -= dropped;
        }
    }

    private void ClearPlayerStorage()
    {
        foreach (var resource in Resources) _playerStorage[resource] = 0;
    }

    private void OnRespawn(PlayerRespawnSignal signal)
    {
        if (signal.Premium)
        {
            UnloadPlayerStorage();
            return;
        }

        ClearPlayerStorage();
        Save(force: true);
    }

    private void Save(bool force)
    {
        _isWelcomeTutorialDone |= tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial);
        SaveFields(force);
    }
}
